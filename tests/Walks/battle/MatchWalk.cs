using System.IO;
using LocalServer.Battles;
using LocalServer.Accounts;

namespace Walks;

/// <summary>Two people and an observer, over a line that is cut and with a client that is started anew. All end alike, and so does the replay.</summary>
internal sealed class MatchWalk : Walk
{
    private const int Mission = 401, Ada = 1, Bob = 2, Eve = 3;

    protected override void Play()
    {
        Arrive(isResistance: false);
        var (bob, eve) = (AddClient("bob"), AddClient("eve"));
        bob.Do(() => Arrive(isResistance: true));
        eve.Do(() => Arrive(isResistance: false));

        PublicBattleResults? summary = null;
        Server.Do(world => Server.Battles.Start(new BattlePlan(world.Content.Battle.Missions[Mission], BattleTypes.TRAINING,
            [.. new[] { Ada, Bob }.Select((id, alliance) => new Participant(id, world.Content.Describe(world.Accounts[id].Profile), alliance))],
            outcome => summary = outcome.Summary)));
        WaitForBattle();
        bob.Do(() => WaitForBattle());
        bob.Do(() => SendAllTo(30, 30));
        SendAllTo(30, 30);
        Server.Do(world => Server.Battles.AddObserver(world.Accounts[Eve], Server.Battles.BattleOf(Ada)!));
        eve.Do(() => WaitForBattle());
        HurryUntil("the armies meet", () => Tick > 400, 60);
        Picture("fight");

        Server.CutBattle(Ada);
        HurryUntil("the battle goes on after the cut", () => Tick > 500, 60);
        Restart(bob);
        eve.Do(() => Picture("observer"));

        bob.Do(() =>
        {
            ClickAnchor("btn_objectives");
            Click("objectivesPanel/buttonSurrender");
            ClickText("OK");
        });
        var digest = DigestAtEnd();
        ExpectEqual(digest, bob.Ask(() => LastDigest), "the restarted client's digest");
        ExpectEqual(digest, eve.Ask(() => LastDigest), "the observer's digest");
        Pass(2);
        Picture("end");
        HurryUntil("the main screen is back", () => SceneLoader.ActiveScene.EndsWith("MainScene") && GUILoadingWindow.Instance == null, 60);
        bob.Quit();
        eve.Quit();

        Map.GoToBattleReplay(summary!, new(File.ReadAllBytes(System.IO.Path.Combine(Server.DataFolder, "replays", $"{summary!.Id}"))), 0);
        WaitForBattle();
        Picture("replay");
        ExpectEqual(digest, DigestAtEnd(), "the replay's digest");
    }

    private static GUIMainStrategicMapWindow Map => ClientMainContext.Screen.GUIDispatcher.StrategicMapWindow;

    private static string LastDigest => ClientBattleContext.Battle.Crcs.MaxBy(digest => digest.Tick) is { } last ? $"{last.Tick}: {last.CrcEconomic} {last.CrcTactic}" : "";

    private void Arrive(bool isResistance)
    {
        StartAsNewPlayer(isResistance);
        SkipGuide();
        Click("tabBattle");
        // The walk seats its people itself, so no search is waiting for the ticket.
        ClientMainContext.Network!.MessageDispatcher.Register(MessageHelper.GetMessageType<GoToBattleNotification>(), ticket => Map.GoToBattle((GoToBattleNotification)ticket, 0));
    }

    private void SendAllTo(int x, int y)
    {
        Pass(3);
        ClickAnchor("btn_select_all");
        ClickCell(x, y);
    }

    private void Restart(OtherClient client)
    {
        client.Kill();
        client.Start();
        client.Do(() =>
        {
            StartGame();
            EnterServer();
            ClickText("OK");
            WaitForBattle();
        });
        var tick = Tick;
        client.Do(() =>
        {
            HurryUntil("the restarted client has caught up", () => Tick > tick + 50, 60);
            ExpectViewAgrees();
            Picture("restarted");
        });
    }

    private string DigestAtEnd()
    {
        HurryUntil("the battle ends", () => ClientBattleContext.IsBattleFinished, 200);
        return LastDigest;
    }
}
