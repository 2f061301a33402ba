namespace Walks;

// The ways from the start of the program to the main screen.
internal abstract partial class Walk
{
    /// <summary>From an empty data folder to the main screen, as a guest.</summary>
    protected void StartAsNewPlayer(bool joinsResistance = false)
    {
        EnterServerAsNewPlayer();
        ChooseFaction(joinsResistance);
        WaitForMainScreen();
    }

    /// <summary>The same for a player who has been there before.</summary>
    protected void StartAsKnownPlayer()
    {
        StartGame();
        EnterServer();
        WaitForMainScreen();
    }

    protected void EnterServerAsNewPlayer()
    {
        StartGame();
        AgreeToPolicy();
        SkipIntro();
        LogInAsGuest();
        EnterServer();
    }

    protected void AgreeToPolicy()
    {
        Click("policy/agree");
        Click("policy/sure");
    }

    protected void SkipIntro()
    {
        HurryUntil("the intro may be skipped", () => IsShown("skipCgBtn"), UsualPatience);
        Click("skipCgBtn");
    }

    protected void LogInAsGuest()
    {
        if (!Find("logon_login/toggle").GetComponent<UIToggle>()!.Value)
            Click("logon_login/toggle");
        Click("guestLogin");
    }

    protected void EnterServer() => Click("login_start");

    protected void ChooseFaction(bool isResistance = false)
    {
        Click(isResistance ? "resAction" : "confAction");
        Click("sure_select_frac/confirm");
    }

    /// <summary>The address that a browser would have got last.</summary>
    protected string? OpenedUrl => ((SdlPlatform)Host.Platform).LastUrl;

    protected void WaitForMainScreen() => WaitUntil("the main screen is there", () => SceneLoader.ActiveScene.EndsWith("MainScene") && GUILoadingWindow.Instance == null);
}
