namespace com.stonecrow.vyr.scenes.logon;

public enum FirstMissionPlayingState
{
    None,
    Started,
    Finished,
    Completed,
}

/// <summary>How far a player has come in the mission that older editions played before the logon. This one never starts it.</summary>
public static class FirstMissionUtils
{
    public static void TrySetFinishedState(int missionId) => TrySetState(FirstMissionPlayingState.Finished, missionId);

    /// <summary>The record goes on a step at a time, or straight to its end.</summary>
    public static void TrySetState(FirstMissionPlayingState state, int missionId)
    {
        var keys = ClientConfiguration.Instance.PrefKeys;
        var current = (FirstMissionPlayingState)Preferences.GetInt(keys.FirstMissionState);
        if (state == current || (state != FirstMissionPlayingState.Completed && state != current + 1))
            return;
        Preferences.SetInt(keys.FirstMissionState, (int)state);
        if (missionId >= 0)
            Preferences.SetInt(keys.FirstMissionId, missionId);
        else
            Preferences.Delete(keys.FirstMissionId);
        Preferences.Save();
    }
}
