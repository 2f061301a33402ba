/*
 * Runs a separate client three times against one server and counts accounts in between. The first
 * run creates an account, the second starts on overwritten files and must find the same account
 * again, and the third logs in under another name and must add one. The client is quit before its
 * files are changed.
 */
using System.IO;

namespace Walks;

/// <summary>No damaged file costs the player his account, and a second name on the same machine is a second player.</summary>
internal sealed class DamagedFilesWalk : Walk
{
    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() => StartAsNewPlayer());
        string folder = player.Ask(() => DataFolder);
        player.Quit();

        // Paths containing "backup" are spared, which leaves the client something to recover the
        // account from.
        foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Where(file => !file.Contains("backup")))
            File.WriteAllText(file, "\0{ broken");
        player.Start();
        player.Do(() => ComeBack());
        player.Quit();
        ExpectEqual(1, CountAccounts(), "the number of accounts");

        // Switches on the developer login, whose name field JoinAsSomebodyElse fills in.
        File.WriteAllText(Path.Combine(folder, "client.json"), """{ "UsesDeveloperLogin": true }""");
        player.Start();
        player.Do(() => JoinAsSomebodyElse());
        ExpectEqual(2, CountAccounts(), "the number of accounts");
    }

    private int CountAccounts() => Server.Ask(world => world.Accounts.All.Count());

    private void ComeBack()
    {
        ExpectError("settings can't be read");
        EnterServerAsNewPlayer();
        WaitForMainScreen();
    }

    private void JoinAsSomebodyElse()
    {
        StartGame();
        Click("login_out");
        Click("window_common_dialog/ok");
        Click("window_choice/ok");
        Click("socialProfileUUID");
        Type("bob");
        Picture("developer");
        Click("guestLogin");
        Click("logon_guest_notice/guest");
        EnterServer();
        ChooseFaction(isResistance: true);
        WaitForMainScreen();
    }
}
