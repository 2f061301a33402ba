/*
 * Works out what a unit costs, which own buildings can train it and how long their queues will
 * take. It keeps no state: the answers come from the own side in Hud or from the building passed
 * in. CanTrain picks the candidates, and GetMinTrainingLeftTimeBuilding drops the disabled ones
 * and ranks the rest, giving null if none is left.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>What the buttons that buy and cancel units know about the own side's queues.</summary>
internal static class Training
{
    private const float MissileIconScale = 0.8f;

    public static int ControlPoints(UnitType type) => type.Create_count * type.Cp;

    public static bool IsGoldShort(UnitType type) => Hud.OwnSide.Gold < type.Price;

    /// <summary>
    /// The whole batch must fit, and reaching the maximum exactly is allowed: with 38 of 40 used, 2
    /// more fit and 3 don't.
    /// </summary>
    public static bool AreControlPointsShort(UnitType type) => Hud.OwnSide.ControlPoints + ControlPoints(type) > Hud.OwnSide.ControlPointsMax;

    public static float GetIconScale(UnitType type) => type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE ? MissileIconScale : 1;

    public static void ShowIcon(UISprite icon, UnitType type, SpriteAtlas? atlas = null)
    {
        Hud.ShowModel(icon, type.ModelName, atlas);
        // Set for other types too, so that a sprite reused after a missile returns to full size.
        icon.Transform.LocalScale = new(GetIconScale(type));
    }

    /// <summary>
    /// A level whose Barracks is null trains nothing. A disabled building still counts for a
    /// missile, so a busy silo isn't mistaken for a missing one.
    /// </summary>
    public static bool CanTrain(ClientBuilding building, UnitType type) =>
        (building.States & ClientBuildingStates.Active) != 0
        && building.PrototypeLevel.Barracks?.Contains(type) == true
        && (!building.IsUnitTrainingDisabled || type.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE);

    public static IEnumerable<ClientBuilding> GetBuildingsByUnitType(UnitType type) => Hud.OwnSide.Buildings.Where(building => CanTrain(building, type));

    public static int CountQueued(ClientBuilding building, UnitType type)
    {
        int count = 0;
        for (int i = 0; i < building.UnitTrainingQueue.Count; i++)
            if (building.UnitTrainingQueue[i].Prototype == type)
                count += building.UnitTrainingQueue[i].Count;
        return count;
    }

    /// <summary>Seconds until the queue is empty; <paramref name="withSent"/> counts purchases that are still on their way.</summary>
    public static int GetUnitTrainingLeftTime(ClientBuilding building, bool withSent = false)
    {
        float ticks = TicksOf(building.UnitTrainingQueue) + (withSent ? TicksOf(building.UnitTryTrainingQueue) : 0);
        // The queue counts the unit in training in full, so its finished part is taken off: three
        // units of 100 ticks, the first half done, leave 250.
        if (building.TrainedUnit is { } trained)
            ticks -= building.UnitTrainingProgress * trained.TimeTrain;
        // In whole seconds, so queues that differ by a few ticks can tie, and then the lower level
        // decides.
        return GUIUtils.ConvertTicksToSeconds(ticks);
    }

    /// <summary>The building that delivers soonest, of equals the one of the lowest level. One that is being upgraded is the last resort.</summary>
    public static ClientBuilding? GetMinTrainingLeftTimeBuilding(UnitType type) =>
        GetBuildingsByUnitType(type)
            .Where(building => !building.IsUnitTrainingDisabled)
            .MinBy(building => (building.Upgrading, GetUnitTrainingLeftTime(building, true), building.UpgradeLevel));

    private static int TicksOf(IReadOnlyList<UnitTrainingQueueItem> queue)
    {
        int ticks = 0;
        for (int i = 0; i < queue.Count; i++)
            ticks += queue[i].Prototype.TimeTrain * queue[i].Count;
        return ticks;
    }
}
