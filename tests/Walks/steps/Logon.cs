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

    /// <summary>His game is killed, and the server ends too.</summary>
    protected void RestartAll(OtherClient player)
    {
        player.Kill();
        Server.Stop();
        Server.Start();
        player.Start();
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

    protected void ReadLegalPages(params string[] links)
    {
        foreach (var (link, words) in links.Zip(["USER AGREEMENT", "PRIVACY POLICY", "CHILDREN", "SHARING"]))
        {
            Click(link);
            using var page = new WebRequest(OpenedUrl!);
            page.Send();
            WaitUntil("the page has come", () => page.IsDone);
            Expect(page.Text.StartsWith(words), $"the link \"{link}\" leads to its page");
        }
    }

    /// <summary>Goes on to the home page when there are quests to see first.</summary>
    protected void WaitForMainScreen()
    {
        WaitUntil("the main screen is there", () => SceneLoader.ActiveScene.EndsWith("MainScene") && GUILoadingWindow.Instance == null);
        // Something else may already be about to take their place.
        if (MainUI.Screen.GUIDispatcher.QuestWindow.IsAlive(out var quests) && quests.WindowTab.Toggle.Value)
            MainUI.Screen.GUIDispatcher.HomeWindow.WindowTab.Toggle.Value = true;
    }
}
