package androidx.annotation

annotation class NonNull

annotation class Nullable

annotation class RequiresApi(val value: Int)
