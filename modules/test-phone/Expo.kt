package expo.modules.kotlin.modules

import android.content.Context
import expo.modules.kotlin.functions.AsyncFunctionComponent

class AppContext(val reactContext: Context?)

class ModuleDefinitionData

abstract class Module {
  val appContext = AppContext(null)

  abstract fun definition(): ModuleDefinitionData
}

@Suppress("FunctionName", "UNUSED_PARAMETER")
class ModuleDefinitionBuilder {
  fun Name(name: String) {}

  inline fun <reified R> Function(name: String, crossinline body: () -> R) {
    { body() }
  }

  @JvmName("AsyncFunctionWithoutArgs")
  inline fun AsyncFunction(name: String, crossinline body: () -> Any?) = AsyncFunctionComponent().also { { body() } }

  inline fun <reified R> AsyncFunction(name: String, crossinline body: () -> R) =
    AsyncFunctionComponent().also { { body() } }

  inline fun <reified R, reified P0> AsyncFunction(name: String, crossinline body: (p0: P0) -> R) =
    AsyncFunctionComponent().also { { p0: P0 -> body(p0) } }
}

@Suppress("FunctionName", "UnusedReceiverParameter")
inline fun Module.ModuleDefinition(crossinline block: ModuleDefinitionBuilder.() -> Unit): ModuleDefinitionData {
  ModuleDefinitionBuilder().block()
  return ModuleDefinitionData()
}
