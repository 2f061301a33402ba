/*
 * Explains why a building level or unit can't be had yet and moves the interface to where the
 * player can act. Requirements turns a level's conditions into a list, adding a headquarters level
 * where the building limit is reached; the text and NotReachedLevel both work from it.
 * NotReachedLevel then scrolls to a building card or selects a building. The unit methods look for
 * a building type that trains the unit, first among the own buildings and then among those
 * offered.
 */
namespace com.stonecrow.vyr.scenes.battle;

// Telling the player what a level needs, and leading them there.
public static partial class ClientBuildingHelper
{
    private const int RequiredText = 337, NoMoreAllowedText = 365, LevelText = 400;
    private const string m_contributionSuccess = "00c700", m_contributionFailed = "f92100";

    /// <summary>What the level needs, green where it is met. Where no headquarters would allow one more, it says just that.</summary>
    public static string GetBuildingContributionFmt(BuildingLevelType level, int textId) => Requirements(level) is { } requirements
        ? string.Join('\n', requirements
            .Select(need => Line($"{need.Count} x ", need.Info.Prototype, need.Info.Prototype.Levels.Count > 1 ? need.Info.Level : -1, need.IsMet))
            .Prepend(Texts.Get(textId)))
        : Texts.Get(NoMoreAllowedText);

    public static void ShowBuildingTips(string text, int counterId) =>
        Hud.GUI2D.InfoFeed.AddMessage(text, InfoFeedIconNames.Build, InfoFeedIconColors.Yellow, null, counterId, GUIInfoFeedOptions.None);

    /// <summary>
    /// A negative level leaves just the heading; otherwise the needed level follows in the colour
    /// for unmet conditions.
    /// </summary>
    public static void ShowBuildingRequired(BuildingType type, int level) =>
        ShowBuildingTips(Texts.Get(RequiredText) + "\n" + (level >= 0 ? Line("", type, level, false) : ""), RequiredText);

    public static void SetSelectionToUpgradeBuilding(ClientBuilding? building, bool showProcessStateTips)
    {
        if (building == null)
            return;
        // The order matters: the layout is chosen by the selection, and the upgrade is highlighted
        // in the panel that belongs to it.
        Hud.Selection.ClearSelection();
        Hud.Selection.SetSelection(building);
        Hud.Dispatcher.ActivateLayoutBySelection();
        if (building.ProcessState == ClientBuildingProcessState.None)
            Hud.GUI2D.BuildingPanelMenuUpdater.HighLightUpgrade();
        else if (showProcessStateTips && IsBusy(building))
            ShowBuildingTips(FixedTexts.Get(building.Constructing ? "目标建筑正在建造" : "目标建筑正在升级"), GUIInfoFeedReconstructor.Uncounted);
    }

    /// <summary>Says what is missing and leads to the first thing that can be done about it; failing that, to what is under way.</summary>
    public static void NotReachedLevel(BuildingLevelType level)
    {
        BattleUIEventHelper.BuildingContributionRequires(level);
        Hud.Deny();
        // Requirements gives null when no headquarters level can help; the list is then empty, and
        // the event and the denial are the whole answer.
        List<Requirement> missing = Requirements(level)?.FindAll(need => !need.IsMet) ?? [];
        foreach (var (i, need) in missing.Index())
        {
            bool isHeadquarters = need.Info.Prototype.Type == BuildingType.BU_TYPE_HQ;
            // Too few such buildings even with unfinished ones counted, so another has to be
            // ordered. The headquarters is left out because it is reached by upgrading.
            if (!isHeadquarters && CalcBuildingsByLevel(need.Info.LevelPrototype.Id) < need.Count)
            {
                Hud.GUI2D.BuildingsReconstructor.HorizontalScrollTo(need.Info.Prototype);
                return;
            }
            // Enough buildings exist here but some are unfinished, as the need is still unmet;
            // this finds one of them.
            ClientBuilding? building = isHeadquarters
                ? Own.SeniorHeadquarter
                : Own.Buildings.Find(own => own.PrototypeLevel == need.Info.LevelPrototype && IsBusy(own));
            // Work under way is passed over while another need follows. With a barracks being
            // built and a factory missing, the player is led to the factory; with the barracks
            // alone, to the barracks. An idle headquarters is taken at once, since its upgrade can
            // be started.
            if (i == missing.Count - 1 || (isHeadquarters && (building == null || !IsBusy(building))))
            {
                SetSelectionToUpgradeBuilding(building, true);
                return;
            }
        }
    }

    /// <summary>To an own building that could train it after an upgrade, else to the card of such a building.</summary>
    public static void SwitchToBuildingByUnitType(UnitType unitType)
    {
        // Takes the least upgraded building whose type trains the unit at some level; among equals
        // the lower ProcessState wins.
        if (!Own.Buildings.Where(own => FindLevel(own.Prototype, unitType) >= 0).MinBy(own => (own.UpgradeLevel, own.ProcessState)).IsAlive(out var building))
        {
            SwitchToBuildingConstructPanel(unitType);
            return;
        }
        SetSelectionToUpgradeBuilding(building, false);
        ShowBuildingRequired(building.Prototype, FindLevel(building.Prototype, unitType));
    }

    public static void SwitchToBuildingConstructPanel(UnitType unitType)
    {
        // The first offered type with a level that trains the unit; without one, the building list
        // is opened and no tip is shown.
        BuildingType? trainer = OfferedBuildings().FirstOrDefault(type => FindLevel(type, unitType) >= 0);
        if (trainer == null)
        {
            Hud.Layouts.BuildingList.Activate();
            return;
        }
        Hud.GUI2D.BuildingsReconstructor.HorizontalScrollTo(trainer);
        ShowBuildingRequired(trainer, FindLevel(trainer, unitType));
    }

    private static bool IsBusy(ClientBuilding building) => building.Constructing || building.Upgrading;

    /// <summary>
    /// Levels count from 0 inside and from 1 for the player, so 0 is shown as 1 and -1 leaves the
    /// level out. The closing tag ends the colour.
    /// </summary>
    private static string Line(string count, BuildingType type, int level, bool isMet) =>
        $"[{(isMet ? m_contributionSuccess : m_contributionFailed)}]{count}{Texts.Get(type.Name)}{(level >= 0 ? $" ({Texts.Get(LevelText)} {level + 1})" : "")}[-]";

    /// <summary>At the limit of such buildings, the headquarters that lifts it is one of them; none when there is no such headquarters.</summary>
    private static List<Requirement>? Requirements(BuildingLevelType level)
    {
        ClientBuildingLevelTypeInfo info = InfoOf(level.Id);
        List<Requirement> requirements = level.ParsedContribs?.ConvertAll(need => new Requirement(InfoOf(need.Id), need.Count, IsMet(need))) ?? [];
        // Drops conditions on the building's own type, such as its previous level.
        requirements.RemoveAll(need => need.Info.Prototype == info.Prototype);
        if (!IsBuildingLimitExceeded(info))
            return requirements;
        // Null differs from an empty list: it says that the limit can't be lifted.
        if (!Own.SeniorHeadquarter.IsAlive(out var headquarters) || HeadquartersLevelForOneMore(info, headquarters) is not { } lifting)
            return null;
        // The level that lifts the limit covers lower demands on the headquarters, so these would
        // just repeat it; a higher demand stays.
        requirements.RemoveAll(need => need.Info.Prototype == headquarters.Prototype && need.Info.Level <= lifting);
        return [new(InfoOf(headquarters.Prototype.Levels[lifting].Id), 1, false), .. requirements];
    }

    private static int? HeadquartersLevelForOneMore(ClientBuildingLevelTypeInfo info, ClientBuilding headquarters)
    {
        // Starts above the present level and counts ordered and upgrading buildings too, as the
        // limit check does.
        int level = headquarters.UpgradeLevel + 1, count = CalcBuildingsByLevelIncludeProcessed(info.Prototype, info.Level);
        // Climbs until a level allows more than there are. At level 1 with 4 buildings and limits
        // 1, 2, 4, 4, 6, it passes 2 and 3 and stops at 4. Running past the end of the limits
        // means no limit. Without FeaturesForHQ5Balance the next level is taken as enough.
        if (ClientBattleContext.Battle.FeaturesForHQ5Balance && info.LevelPrototype.HqCount is { } limits)
            while (level < limits.Length && limits[level] != BuildingUnlimited && limits[level] <= count)
                level++;
        // Null when the headquarters has no such level.
        return level < headquarters.Prototype.Levels.Count ? level : null;
    }

    /// <summary>
    /// IsMet is fixed when the entry is made; the entry for lifting the limit is created as unmet.
    /// </summary>
    private readonly record struct Requirement(ClientBuildingLevelTypeInfo Info, int Count, bool IsMet);
}
