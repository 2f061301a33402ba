/*
 * Starts a battle of six sides directly on the server, one for this player and five for computers,
 * and minimises the window twice. The first time falls into the loading and has to end in a new
 * login, the second into the battle, where the client has to catch up with the server. At the end
 * the client's view and digest have to agree with the server's.
 */
using LocalServer.Accounts;
using LocalServer.Battles;

namespace Walks;

/// <summary>Three against three through the server, with a window that is minimised while it loads and again in the battle.</summary>
internal sealed class SixSidesWalk : Walk
{
    private const int Mission = 418, Sides = 6;

    /// <summary>The interval that is being played, and the one that waits.</summary>
    private const int UsualLag = 2 * LogicThread.LogicTicksIntervalDefault;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabBattle");
        ExpectTicket();
        Server.Do(world =>
        {
            var own = world.Describe(world.Accounts[1].Profile);
            // The player is in alliance 0. Sides 2 to 6 get 1, 0, 1, 0 and 1, which makes three
            // against three.
            var computers = Enumerable.Range(2, Sides - 1).Select(side =>
                new Participant(null, world.Describe(Likeness.OfComputer(side, $"Computer {side}", own.Fraction.Id, own)), (side - 1) % 2));
            Server.Battles.Start(new BattlePlan(world.Content.Battle.Missions[Mission], BattleTypes.TRAINING, [new Participant(1, own, 0), .. computers], _ =>
                { }));
        });
        var battle = Server.Ask(_ => Server.Battles.BattleOf(1)!);

        WaitUntil("the client has logged in to the battle", () => ClientBattleContext.SessionId != null);
        // Kept from before the window is minimised, since only a different session proves a new
        // login.
        var session = ClientBattleContext.SessionId;
        Minimize(seconds: 5);
        WaitUntil("it has logged in anew", () => ClientBattleContext.SessionId != session);
        Picture("loading");
        WaitForBattle();

        Minimize(seconds: 8);
        // The server's model runs on while the window is minimised, so the gap between the two
        // ticks has to shrink back to the usual one.
        WaitUntil("the lost time has been caught up", () => battle.Model.GlobalTick - Tick <= UsualLag);
        HurryUntil("the armies have grown", () => Tick > 400, 60);
        ExpectViewAgrees();
        Picture("battle");
        ExpectDigest(WalkServer.LastDigest(battle));
    }

    private void Minimize(float seconds)
    {
        Host.Platform.IsMinimized = true;
        Pass(seconds);
        Host.Platform.IsMinimized = false;
    }
}
