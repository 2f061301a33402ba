namespace Walks;

internal abstract partial class Walk
{
    /// <summary>A new player's guide covers the main screen until it is followed or skipped.</summary>
    protected void SkipGuide() => Click("window_guide/skipAll");

    protected void StartFirstMission()
    {
        Click("tabBattle");
        Click("missionInfo/startInitialButton");
        WaitForBattle();
    }
}
