/*
 * Takes one client through three runs against the same server: a first logon with its side
 * windows, a plain return, and a logout followed by a guest login. The client quits between runs,
 * so whatever carries over comes from its stored data or the server. See waits for a thing and
 * takes a picture of it, and ExpectNoSecretInLog is called once the main screen is reached, when
 * the login data exist.
 */
namespace Walks;

/// <summary>A new player sees every window of the logon, comes back the next day, and logs out and in again.</summary>
internal sealed class FirstStartWalk : Walk
{
    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() => SeeFirstStart());
        player.Quit();

        player.Start();
        player.Do(() => StartAsKnownPlayer());
        player.Quit();

        player.Start();
        player.Do(() => LogOutAndIn());
        // Single throws unless there is exactly one account, so this also proves that neither the
        // return nor the second guest login created another. Faction 2 is the one chosen by the
        // switch in the first run.
        var (userId, faction) = Server.Ask(world => world.Accounts.All.Select(account => (account.UserId, account.Profile.Fraction)).Single());
        ExpectEqual(2, (int)faction, "the faction");
        Expect(!LogText.Contains(userId), "the server's log doesn't name the player");
    }

    private void SeeFirstStart()
    {
        StartGame();
        See("policy/agree", "policy");
        AgreeToPolicy();
        Pass(2);
        Picture("splash");
        Find("logon_intro");
        foreach (string shot in new[] { "west", "east", "ford" })
        {
            // The first picture of the intro comes after 4 seconds and the others 6.5 seconds
            // apart, so a change to the intro's timing shifts what they show.
            Pass(shot == "west" ? 4 : 6.5f);
            Picture("intro-" + shot);
        }

        ReadTerms();
        // Pressed while the terms are still unticked, which must give a message instead of a
        // login. The toggle below ticks them.
        Click("guestLogin");
        See("logon_message/messages1", "terms-unread");
        Click("logon_login/toggle");
        Click("zemmoLogin");
        WaitForText("not installed");
        Picture("no-messenger");
        WaitForText("sign-in has failed");
        Pass(3);
        LogInAsGuest();

        See("login_start", "server");
        Click("select_sever");
        WaitUntilGone("messages1");
        See("logon_server_list/entry", "servers");
        Click("logon_server_list/entry");
        Click("login_notice");
        WaitForText("There are no notices");
        Click("noticeWindow/buttonClose");
        EnterServer();

        See("confAction", "factions");
        Click("confAction");
        Find("sure_select_frac");
        Click(new Vector2(1000, 300));
        Click("sure_select_frac/switch");
        See("sure_select_frac/redFlag", "resistance");
        Click("sure_select_frac/confirm");
        WaitForMainScreen();
        Picture("main");
        ExpectNoSecretInLog();
    }

    private void ReadTerms()
    {
        See("guestLogin", "login");
        ReadLegalPages("logon_login/agreement", "logon_login/privacy", "logon_login/children", "logon_login/sharing");
        Click("logon_login/age12Btn");
        WaitForText("without blood");
        Picture("age");
        Click("logon_login/age12Window/buttonClose");
    }

    private void LogOutAndIn()
    {
        StartGame();
        Click("select_sever");
        WaitForText("Commander 1");
        WaitUntilGone("messages1");
        Picture("own-servers");
        Click("logon_server_list/entry");
        Click("login_out");
        Click("window_common_dialog/ok");
        LogInAsGuest();
        EnterServer();
        WaitForMainScreen();
        ExpectNoSecretInLog();
    }

    private void See(string thing, string title)
    {
        Find(thing);
        // Half a second lets the thing settle after it is found, before the picture is taken.
        Pass(0.5f);
        Picture(title);
    }

    private void ExpectNoSecretInLog()
    {
        var guest = LoginCtrl.CurrentRet!;
        // An empty value fails too, so the check can't pass for want of something to look for. The
        // failure text doesn't name the secret.
        foreach (string secret in new[] { guest.open_id, guest.GetAccessToken(), ClientContext.ClientToken })
            Expect(secret != "" && !LogText.Contains(secret), "the log holds no secret");
    }
}
