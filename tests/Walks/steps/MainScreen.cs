namespace Walks;

internal abstract partial class Walk
{
    /// <summary>A new player's guide covers the main screen until it is followed or skipped; then he is welcomed.</summary>
    protected void SkipGuide()
    {
        Click("window_guide/skipAll");
        CloseWelcome();
    }

    protected void CloseWelcome()
    {
        WaitForText("Welcome, Commander");
        ClickText("OK");
        WaitUntilGone("text_message");
    }

    /// <summary>On the darkened screen around a window, which closes it.</summary>
    protected void ClickBeside(string window)
    {
        Click(new Vector2(40, 360));
        WaitUntilGone(window);
    }

    protected void StartFirstMission()
    {
        Click("tabBattle");
        Click("missionInfo/startInitialButton");
        WaitForBattle();
    }
}
