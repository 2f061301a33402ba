/*
 * Adds nothing of its own to SceneComponent.
 */
namespace com.stonecrow.vyr.scenes.battle.logging;

public sealed class PerformanceProfiler : SceneComponent;
