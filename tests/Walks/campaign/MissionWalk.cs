namespace Walks;

/// <summary>Opens missions one after another in the same game.</summary>
internal abstract class MissionWalk : Walk
{
    protected static bool IsSpeaking =>
        ClientBattleContext.Screen.GUIBattleDispatcher.ActiveLayout.IsAlive(out var layout) && layout.LayoutType == GUIBattleLayoutType.GeneralDialog;

    private bool hasStarted;

    /// <summary>Starts the mission and listens to its briefing.</summary>
    protected void Open(int id)
    {
        var battle = new DirectBattle(id);
        if (hasStarted)
        {
            var before = ClientBattleContext.Battle;
            battle.Start();
            WaitUntil("the next mission is loaded", () => ClientBattleContext.IsInitialized && ClientBattleContext.Battle != before);
            WaitForBattle();
        }
        else
            StartDirectBattle(battle);
        hasStarted = true;

        do
        {
            HurryUntil("somebody speaks, or the briefing is over", () => IsSpeaking || HasOrders, UsualPatience);
            Listen($"{id}-briefing");
        }
        while (!HasOrders);
    }

    protected void Listen(string picture)
    {
        if (!IsSpeaking)
            return;
        Pass(2);
        Picture(picture);
        DismissDialog();
    }

    /// <summary>The tutorial begins with a lesson, all others with an objective.</summary>
    private static bool HasOrders => ClientBattleContext.Battle is { TutorialId: > 0 } or { OwnSide.Objectives.Count: > 0 };
}
