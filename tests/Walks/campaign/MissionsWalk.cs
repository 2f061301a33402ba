using Shared.Tests.content.campaign;

namespace Walks;

/// <summary>
/// The screen follows a mission to its end while the scripted player gives the orders. MISSIONS names others than the
/// convoy, with commas between their ids.
/// </summary>
internal sealed class MissionsWalk : MissionWalk
{
    private const int TicksOfPicture = 900, LastTick = 9000;

    protected override void Play()
    {
        // The scripted player tries places that the screen would never have sent.
        ExpectError(nameof(LCBuildingCreateReject));
        foreach (var id in (Environment.GetEnvironmentVariable("MISSIONS") ?? "3").Split(',').Select(int.Parse))
        {
            Open(id);
            Pass(2);
            Picture($"{id}-start");
            Follow(id, new ScriptedPlayer(ClientBattleContext.Battle, Plans.ByScript[DirectBattle.Current!.Mission.Gai]));
            Pass(1);
            Picture($"{id}-end");
        }
    }

    private void Follow(int id, ScriptedPlayer player)
    {
        for (var nextPicture = TicksOfPicture; !ClientBattleContext.IsBattleFinished && Tick < LastTick;)
        {
            var nextOrders = Tick + 10;
            ClientBattleContext.LogicExecutor.Post(player.Act);
            HurryUntil("the battle goes on", () => Tick >= nextOrders || IsSpeaking || ClientBattleContext.IsBattleFinished, UsualPatience);
            Listen($"{id}-dialog");
            if (Tick < nextPicture)
                continue;
            nextPicture += TicksOfPicture;
            if (OwnUnits() is [var first, ..])
                FieldCamera.TranslateTo(first.Transform.Position, FieldCamera.RotationY, FieldCamera.Distance, false);
            Pass(0.2f);
            Picture($"{id}-tick-{Tick}");
        }
    }
}
