using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui;

public enum ResearchState : byte { NotFulfilled, InProgress, Completed }

/// <summary>The lines of research that each type has, and how far the player has come with them.</summary>
public static class UpgradesHelper
{
    private const int FirstSlot = 1, Places = 2;

    // By slot; what a level does stands in its own texts.
    private static readonly string[] icons = ["", "ico_$", "ico_timer", "ico_lock"];

    private static Profile Player => MainUI.Player;

    /// <summary>No dictionary has them: the ids of the levels say where they belong.</summary>
    public static List<Upgrade> UpgradesOf(Prototype owner) => [.. Enumerable.Range(FirstSlot, icons.Length - FirstSlot)
        .Where(slot => ClientMainContext.UpgradeLevels.Exists(level => Upgrades.IsLevelOf(owner, level.Id, slot))).Select(slot => Create(owner, slot))];

    public static Upgrade? FindUpgrade(UpgradeLevel level) => OwnerOf(level) is { } owner
        ? UpgradesOf(owner).Find(upgrade => upgrade.Levels.Contains(ClientMainContext.GetUpgradeLevel(level.Id)))
        : null;

    public static Prototype OwnerOf(Upgrade upgrade) => upgrade is UpgradeBuilding building ? building.Owner : ((UpgradeUnit)upgrade).Owner;

    public static string NameOf(Prototype owner) => Texts.Get(owner is BuildingType building ? building.Name : ((UnitType)owner).Name);

    public static string IconOf(Prototype owner) =>
        GUIUtils.ModelNameToSpriteName(owner is BuildingType building ? building.ModelName : ((UnitType)owner).ModelName);

    public static bool IsCompleted(UpgradeLevel level) => Player.Upgrades.Exists(known => known.Id == level.Id);

    public static NewUpgradeLevel? GetActiveUpgrade(UpgradeLevel level) => Player.ActiveUpgrades.Find(running => running.Upgrade.Id == level.Id);

    public static bool IsUpdgradeLevelInProgress(UpgradeLevel level) => GetActiveUpgrade(level) != null;

    public static NewUpgradeLevel? GetUnitUpgradeInProgress() => Player.ActiveUpgrades.Find(running => OwnerOf(running.Upgrade) is UnitType);

    public static NewUpgradeLevel? GetBuildingUpgradeInProgress() => Player.ActiveUpgrades.Find(running => OwnerOf(running.Upgrade) is BuildingType);

    /// <summary>No more can be begun.</summary>
    public static bool IsAnotherUpgradeInProgress => Player.ActiveUpgrades.Count >= (ClientMainContext.SecondUpgradeAvailability ? Places : 1);

    public static ResearchState GetUpgradeLevelState(UpgradeLevel level) =>
        IsCompleted(level) ? ResearchState.Completed : IsUpdgradeLevelInProgress(level) ? ResearchState.InProgress : ResearchState.NotFulfilled;

    /// <summary>The next level to be researched, or the last one.</summary>
    public static UpgradeLevel CalculateActiveUpgradeLevel(Upgrade upgrade) => upgrade.Levels.FirstOrDefault(level => !IsCompleted(level), upgrade.Levels[^1]);

    /// <summary>The one that would be taken back; null while none is researched.</summary>
    public static UpgradeLevel? CalculateLastUpgradeLevel(Upgrade upgrade) => upgrade.Levels.LastOrDefault(IsCompleted);

    public static int CountCompleted(Upgrade upgrade) => upgrade.Levels.Count(IsCompleted);

    public static IEnumerable<UpgradeLevel> MissingFor(UpgradeLevel level) => level.ContribUpl.Where(needed => !IsCompleted(needed));

    public static bool IsRankTooLow(UpgradeLevel level) => Player.Rank.Id < level.ContribRank.Id;

    /// <summary>Whether the player lacks nothing but credits and time.</summary>
    public static bool IsUpgradeAvailable(UpgradeLevel level) => !IsRankTooLow(level) && !MissingFor(level).Any();

    /// <summary>The level without which the building can't be built in matches; null for all but one building.</summary>
    public static UpgradeLevel? FindOpeningOf(BuildingType building) =>
        UpgradesOf(building).SelectMany(upgrade => upgrade.Levels).FirstOrDefault(level => Upgrades.StartLevels.Contains(level.Id));

    /// <summary>From 1 on, as long as the research is on the list.</summary>
    public static int SecondsLeft(NewUpgradeLevel research) =>
        Math.Clamp((int)Math.Ceiling((research.Finish - Utils.ServerDateTimeNow).TotalSeconds), 1, Math.Max(1, research.Upgrade.Time));

    public static float PartDone(NewUpgradeLevel research)
    {
        var whole = research.Upgrade.Time / DividerOf(research);
        return Math.Clamp((whole - (float)(research.Finish - Utils.ServerDateTimeNow).TotalSeconds) / whole, 0, 1);
    }

    /// <summary>What a link to the level's place consists of.</summary>
    public static string[]? GetUpgradeLocation(UpgradeLevel level) => FindUpgrade(level) is { } upgrade
        ? ["upgrade", upgrade is UpgradeUnit ? "unit" : "bld", Number(OwnerOf(upgrade).Id), Number(upgrade.Slot)]
        : null;

    /// <summary>In seconds, if it began now: a pack of the store shortens it.</summary>
    public static int DurationOf(UpgradeLevel level)
    {
        var rules = ClientMainContext.UpgradeConfiguration;
        var isShorter = rules.DtPackEnd > Utils.ServerDateTimeNow && level.Time >= rules.UpgDurationFrom && level.Time <= rules.UpgDurationTo;
        return isShorter ? (int)MathF.Round(level.Time / rules.DurationDivider) : level.Time;
    }

    /// <summary>By how much it is shortened.</summary>
    public static float DividerOf(NewUpgradeLevel research) => research.QuickStartBonus == 1 ? ClientMainContext.UpgradeConfiguration.DurationDivider : 1;

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);

    private static Prototype? OwnerOf(UpgradeLevel level) =>
        ClientMainContext.UnitPrototypes.Concat<Prototype>(ClientMainContext.BuildingPrototypes).FirstOrDefault(type => Upgrades.IsLevelOf(type, level.Id));

    private static Upgrade Create(Prototype owner, int slot)
    {
        Upgrade upgrade = owner is BuildingType building ? new UpgradeBuilding { Owner = building } : new UpgradeUnit { Owner = (UnitType)owner };
        upgrade.Levels = [.. ClientMainContext.UpgradeLevels.Where(level => Upgrades.IsLevelOf(owner, level.Id, slot)).OrderBy(level => level.Stage)];
        (upgrade.Id, upgrade.Slot, upgrade.Icon, upgrade.Name) = (upgrade.Levels[0].Id, (sbyte)slot, icons[slot], upgrade.Levels[0].Name);
        return upgrade;
    }
}
