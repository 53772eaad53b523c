package androidx.annotation

annotation class Nullable

annotation class RequiresApi(val value: Int)
