namespace com.stonecrow.vyr.scenes.battle;

/// <summary>A component that outlives the restart of a replay and has to forget the run before.</summary>
public interface IBattleReplayRestartable
{
    /// <summary>The context holds the new run; the interface isn't there yet.</summary>
    void OnSceneReset();

    void OnGameObjectsActivated();
}
