/*
 * Carries out orders that need a place or target tapped on the field. Handlers built on
 * GHAbstractPointTargeting share its pick: it finds the hit on the given layers, hands it to
 * TrySend and leaves the mode only if that returns true. The others handle the click themselves
 * and choose when to leave. The rally point handler stays on after its tap and reports to its
 * layout instead.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>An order that one tap on the field completes.</summary>
public abstract class GHAbstractPointTargeting(int layers) : GHAbstractClickHandler
{
    /// <summary>
    /// A tap that hits nothing and one whose target is refused end alike: the denial is given and
    /// the mode stays on, so the player can tap again.
    /// </summary>
    protected sealed override void OnBattleMapClick(Gesture gesture)
    {
        // TrySend runs only after a successful pick, so implementations can rely on the point.
        if (BattleMap3DUtils.TryGetGameObjectByScreenPoint(gesture.Position, layers, out var hit) && TrySend(hit.Point, hit.GameObject))
            LeaveMode();
        else
            DoActionDenied();
    }

    /// <summary>False when this is no target.</summary>
    protected abstract bool TrySend(Vector3 point, SceneObject? target);

    protected virtual void DoActionDenied() => Deny();
}

public class GHUnitPsionicTargeting() : GHAbstractPointTargeting(PickLayers)
{
    /// <summary>
    /// Accepts whatever was hit, so only a tap that misses the layers is denied. The order goes to
    /// the nearest map cell, while the effect appears at the exact point.
    /// </summary>
    protected override bool TrySend(Vector3 point, SceneObject? target)
    {
        AICommandHelper.SendSelectedUnitsPsiAttack(NearestMapCell(point));
        Effects.CreateAction(Prefabs.PsiAttackTap, point);
        return true;
    }
}

public class GHUnitDemining() : GHAbstractPointTargeting(SurfaceLayers)
{
    protected override bool TrySend(Vector3 point, SceneObject? target)
    {
        // The units come from the demining layout, not from the current selection.
        AICommandHelper.SendUnitsDemining(Layouts.UnitDemining.ObservableUnits, NearestMapCell(point));
        Effects.CreateAction(Prefabs.DemineTap, point);
        Play(AudioFile.BattleGUI.ItemIntMineSweep);
        Voices.TryPlayScanningMinesVoiceToSelectedUnits();
        return true;
    }
}

public class GHUnitAircraftsRebase() : GHAbstractPointTargeting(BuildingLayers)
{
    /// <summary>
    /// Returns false without side effects unless the hit object itself carries a building that is
    /// an own airport; the mode then waits for another tap.
    /// </summary>
    protected override bool TrySend(Vector3 point, SceneObject? target)
    {
        var airport = target != null ? target.GetComponent<ClientBuilding>() : null;
        if (airport == null || !BattleEntityUtils.IsOwnEntity(airport) || airport.Prototype.Type != BuildingType.BU_TYPE_AIRPORT)
            return false;
        AICommandHelper.SendSelectedUnitAircraftsRebase(airport);
        Effects.CreateAction(Prefabs.AircraftRebaseTap, point);
        Play(AudioFile.BattleGUI.ItemIntAviaRebase);
        Voices.TryPlayAircraftRebaseVoiceToSelectedUnits();
        return true;
    }
}

/// <summary>A tap on anything but an own transport ends the mode without an order.</summary>
public class GHUnitLoading : GHAbstractClickHandler
{
    protected override void OnBattleMapClick(Gesture gesture)
    {
        // Returning here skips LeaveMode, so a tap that picks nothing keeps the mode on.
        if (!EntitySelectionHelper.TryGetEntity(gesture.OriginalPosition, out var entity, out var point))
            return;
        // Being an own unit is not enough: the transport must also offer the Load state at this
        // moment.
        if (entity is ClientUnit transport && BattleEntityUtils.IsOwnEntity(transport) && transport.Offers(ClientUnitStateSpecType.Load))
        {
            AICommandHelper.SendUnitsLoading(Layouts.UnitLoading.ObservableUnits, transport.Cell, transport);
            Effects.CreateAction(Prefabs.ForcedMoveTap, point);
        }
        LeaveMode();
    }
}

/// <summary>Attacks the enemy that is tapped, and assaults any other place.</summary>
public class GHUnitForcedMoveTargeting : GHAbstractClickHandler
{
    protected override void OnBattleMapClick(Gesture gesture)
    {
        if (!EntitySelectionHelper.TryGetEntity(gesture.OriginalPosition, out var entity, out var point))
            return;
        // Left before the order is sent, and for all three outcomes below; only a tap that picks
        // nothing keeps the mode on.
        LeaveMode();
        // Units and buildings of allies match neither attack branch and fall through to the
        // assault move towards the tapped point.
        if (entity is ClientUnit unit && !BattleEntityUtils.IsAllyEntity(unit))
            AICommandVisualizerHelper.SendSelectedUnitsAttackToUnit(unit, UnitSpeedMoveStyle.DifferentSpeed, point);
        else if (entity is ClientBuilding building && !BattleEntityUtils.IsAllyEntity(building))
            AICommandVisualizerHelper.SendSelectedUnitsAttackToBuilding(building, UnitSpeedMoveStyle.DifferentSpeed, point);
        else
            AICommandVisualizerHelper.SendSelectedUnitsMove(UnitMoveStyle.Assault, UnitSpeedMoveStyle.DifferentSpeed, UnitReachStyle.Default, point);
    }
}

/// <summary>Shows the allies a place, with one of the chat's ready messages.</summary>
public class GHChatMarkerSet : GHAbstractClickHandler
{
    private int m_allyStringId;

    /// <summary>
    /// Has to be called before the tap, since the stored id goes out with the chat message.
    /// </summary>
    public void Initiate(int allyStringId) => m_allyStringId = allyStringId;

    protected override void OnBattleMapClick(Gesture gesture)
    {
        var cell = CellOf(SurfaceAt(gesture.Position));
        // An invalid cell is denied without leaving the mode, so the message can still be placed
        // with another tap.
        if (!Map.IsValidCell(cell))
        {
            Deny();
            return;
        }
        AICommandHelper.SendChatMessage(m_allyStringId, cell);
        Screen.ChatMarkerManager.DeferredMarkerAdd(cell);
        LeaveMode();
        Play(AudioFile.BattleGUI.ItemBattleChatPoint);
    }
}

/// <summary>The first tap sets the point. The layout shows it for a moment; a touch during that lets go of everything.</summary>
public class GHBuildingRallyPointSet : GHAbstractClickHandler
{
    /// <summary>
    /// Splits the mode in two phases: false while the tap for the point is awaited, true once it
    /// was given.
    /// </summary>
    private bool m_rallyPointIsSet;

    public override void OnStart()
    {
        base.OnStart();
        // Without this reset, a second use of the handler would treat its first touch as the
        // closing one.
        m_rallyPointIsSet = false;
    }

    public override void OnShortTapBegan(Gesture gesture)
    {
        // Once the point is set the touch is not passed to the base class; it hides the rally
        // points and clears the selection instead.
        if (!m_rallyPointIsSet)
        {
            base.OnShortTapBegan(gesture);
            return;
        }
        Screen.ActionEffects.RallyPointManager.RallyPointHideAll();
        Selection.ClearSelection();
    }

    protected override void OnBattleMapClick(Gesture gesture)
    {
        m_rallyPointIsSet = true;
        var cell = NearestMapCell(SurfaceAt(gesture.Position));
        // One handler serves two layouts; the quick spawn one is taken whenever the building one
        // is not active.
        GUIBattleLayoutAbstractRallyPointSet layout = Layouts.BuildingRallyPointSet.IsActive ? Layouts.BuildingRallyPointSet : Layouts.QuickSpawnRallyPointSet;
        // The display uses BarrackBuildings, while the orders below go to OrderedBuildings.
        Screen.ActionEffects.RallyPointManager.RallyPointShowCommon(layout.BarrackBuildings, cell, CenterOf(cell));
        foreach (var building in layout.OrderedBuildings)
            AICommandHelper.SendBuildingRallyPointSet(building, cell);
        // Told after the orders are sent. LeaveMode is not called here, which keeps this handler
        // running for the closing touch.
        layout.RallyPointWasSet();
        Play(AudioFile.BattleGUI.ItemIntMove);
    }
}
