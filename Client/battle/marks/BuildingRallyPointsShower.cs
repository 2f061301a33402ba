/*
 * Decides which buildings' rally points a layout shows and hands them to the shared Manager.
 * RallyPointShow drops earlier subscriptions through RallyPointHide, fills BarrackBuildings and,
 * if there is an observed building, subscribes to its changes or, for a headquarters, to the
 * side's building list. The two handlers then update BarrackBuildings and the Manager. The
 * subscriptions last until RallyPointHide, so a layout that closes has to call it.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>
/// Chooses for a layout whose rally points are shown and keeps them current: those of one building, of all that train for a headquarters,
/// and without a building those of a category of units.
/// </summary>
public sealed class BuildingRallyPointsShower(SceneComponent guiLayout, ClientBuilding? observableBuilding)
{
    private const int Infantry = 1, Vehicles = 2, Ground = 3, Navy = 4;

    private ClientBattleSideOwn? m_observedSide;

    public List<ClientBuilding>? BarrackBuildings { get; private set; }

    private static BattleActionEffectRallyPointManager Manager => ClientBattleContext.Screen.ActionEffects.RallyPointManager;

    public static bool IsRallyPointAllowed(ClientBuilding building) =>
        ClientBuildingHelper.IsRallyPointAllowed(building) && !ClientBuildingHelper.IsWater(building.Prototype);

    public static bool IsRallyPointAllowedForInfantry(ClientBuilding building) =>
        IsRallyPointAllowed(building) && building.Prototype.Type == BuildingType.BU_TYPE_BARRACKS;

    /// <summary>
    /// The "or" belongs to the type pattern, so the allowed check covers both factories.
    /// </summary>
    public static bool IsRallyPointAllowedForVehicles(ClientBuilding building) =>
        IsRallyPointAllowed(building) && building.Prototype.Type is BuildingType.BU_TYPE_ASSAULT_FACTORY or BuildingType.BU_TYPE_ADVANCED_FACTORY;

    public static bool IsRallyPointAllowedForGround(ClientBuilding building) =>
        IsRallyPointAllowedForInfantry(building) || IsRallyPointAllowedForVehicles(building)
        || (IsRallyPointAllowed(building) && building.Prototype.Type == BuildingType.BU_TYPE_AIR_FACTORY);

    /// <summary>
    /// Asks the helper directly, because IsRallyPointAllowed of this class refuses buildings on
    /// water.
    /// </summary>
    public static bool IsRallyPointAllowedForNavy(ClientBuilding building) =>
        ClientBuildingHelper.IsRallyPointAllowed(building) && building.Prototype.Type == BuildingType.BU_TYPE_SHIPYARD;

    public void RallyPointShow(int category = 0)
    {
        // Unsubscribing first keeps a repeated call from attaching a handler twice. The marks
        // stay, and the Manager replaces them below.
        RallyPointHide(false);
        var side = ClientBattleContext.OwnSide;
        if (observableBuilding == null)
            BarrackBuildings = side.Buildings.FindAll(TestOf(category));
        else if (observableBuilding.Prototype.Type == BuildingType.BU_TYPE_HQ)
        {
            (m_observedSide = side).OnBuildingListChanged += OnBuildingListChanged;
            // Buildings on water are left out here, as IsRallyPointAllowed refuses them.
            BarrackBuildings = side.Buildings.FindAll(IsRallyPointAllowed);
        }
        else
        {
            // Its first point may still be on its way from the server.
            observableBuilding.OnChanged += OnBuildingChanged;
            BarrackBuildings = ShownOf(observableBuilding);
        }
        Manager.RallyPointShow(BarrackBuildings);
    }

    /// <summary>Without <paramref name="needHideAll"/> the picture stays for the next layout.</summary>
    public void RallyPointHide(bool needHideAll)
    {
        // The side is remembered only while it is subscribed to, so this does nothing in the other
        // two cases.
        m_observedSide?.OnBuildingListChanged -= OnBuildingListChanged;
        // Tests the reference itself and not any == that ClientBuilding may define, so the handler
        // comes off whenever a building was given. Removing a handler that was not attached has no
        // effect.
        if (!ReferenceEquals(observableBuilding, null))
            observableBuilding.OnChanged -= OnBuildingChanged;
        (m_observedSide, BarrackBuildings) = (null, null);
        if (needHideAll)
            Manager.RallyPointHideAll();
    }

    private static List<ClientBuilding> ShownOf(ClientBuilding building) => building.IsRallyPointShowed ? [building] : [];

    /// <summary>
    /// Any number without a case, the default 0 included, selects all that IsRallyPointAllowed
    /// accepts.
    /// </summary>
    private static Predicate<ClientBuilding> TestOf(int category) => category switch
    {
        Infantry => IsRallyPointAllowedForInfantry,
        Vehicles => IsRallyPointAllowedForVehicles,
        Ground => IsRallyPointAllowedForGround,
        Navy => IsRallyPointAllowedForNavy,
        _ => IsRallyPointAllowed,
    };

    private void OnBuildingChanged(ClientBuilding building, ClientBuildingChanges changes)
    {
        // The building is asked again whether its point is shown, so the new list holds it or is
        // empty.
        if (changes is ClientBuildingChanges.RallyPoint or ClientBuildingChanges.Death)
            Manager.RallyPointShow(BarrackBuildings = ShownOf(building));
    }

    private void OnBuildingListChanged(ClientBuilding building, CollectionChangeState change)
    {
        // The current list goes along, so that the routine can tell a frame later whether it is
        // still the one in use.
        if (change == CollectionChangeState.Add && IsRallyPointAllowed(building))
            guiLayout.StartRoutine(AddInNextFrame(building, BarrackBuildings!));
        else if (change == CollectionChangeState.Remove && BarrackBuildings!.Remove(building))
            Manager.RallyPointRemove(building);
    }

    /// <summary>A new building learns its rally point only after it has joined its side.</summary>
    private IEnumerator AddInNextFrame(ClientBuilding building, List<ClientBuilding> shown)
    {
        yield return null;
        // Another list, or null, means that the layout was hidden or shown anew during the frame.
        // If the list is the same, m_observedSide is still set, since RallyPointHide clears both
        // together. The second test drops a building that its side lost in the meantime.
        if (shown != BarrackBuildings || !m_observedSide!.Buildings.Contains(building))
            yield break;
        shown.Add(building);
        Manager.RallyPointAdd(building);
    }
}
