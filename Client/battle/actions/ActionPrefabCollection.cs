/*
 * Holds references to the scene's mark templates, so that battle code can name a mark instead of
 * searching for it. The fields are filled from the component's own template, and the null!
 * initialisers only satisfy the compiler. Consumers hand a template to a factory such as
 * BattleActionEffectManager.CreateAction or AbstractRangeComponent.Create, which puts a mark made
 * from it on the field. The one active step is in the first update, where the palette is checked
 * and the selection rings are recoloured.
 */
namespace com.stonecrow.vyr.scenes.battle;

/// <summary>The templates of all marks that the battle puts on the field.</summary>
public class ActionPrefabCollection : SceneComponent
{
    // Taps and orders
    [FromTemplate] public SceneObject LongTap = null!;
    /// <summary>
    /// A template that goes through BattleActionEffectManager.CreateAction must have exactly one
    /// ClipPlayer among those that GetComponentsInChildren finds on it. With none or with two,
    /// CreateActionInternal logs an error, destroys the mark and returns null, so the order shows
    /// no mark.
    /// </summary>
    [FromTemplate] public SceneObject MoveTap = null!;
    [FromTemplate] public SceneObject ForcedMoveTap = null!;
    [FromTemplate] public SceneObject AttackGroundTap = null!;
    [FromTemplate] public SceneObject AttackUnitTap = null!;
    [FromTemplate] public SceneObject AttackBuildingTap = null!;
    [FromTemplate] public SceneObject PsiAttackTap = null!;
    [FromTemplate] public SceneObject AircraftRebaseTap = null!;
    [FromTemplate] public SceneObject AttackSuperWeaponSpaceTap = null!;
    [FromTemplate] public SceneObject AttackSuperWeaponNuclearTap = null!;
    [FromTemplate] public SceneObject AttackSuperWeaponTapX = null!;
    [FromTemplate] public SceneObject BuildingSelectTap = null!;
    [FromTemplate] public SceneObject RallyPointTap = null!;
    [FromTemplate] public SceneObject BombardTap = null!;
    [FromTemplate] public SceneObject BombardTapX = null!;
    [FromTemplate] public SceneObject BombardTapLine = null!;
    [FromTemplate] public SceneObject DemineTap = null!;
    [FromTemplate] public SceneObject UnitAssaultMoveLine = null!;
    [FromTemplate] public SceneObject UnitNormalMoveLine = null!;

    // Selection
    [FromTemplate] public SceneObject UnitSelect = null!;
    /// <summary>
    /// All eleven templates of this group are also listed in OnFirstUpdate, which gives them the
    /// own colour. A ring that is added here but not there keeps the colours of its template.
    /// </summary>
    [FromTemplate] public SceneObject UnitSelectTap = null!;
    [FromTemplate] public SceneObject UnitSelectInfantryTop = null!;
    [FromTemplate] public SceneObject UnitSelectInfantry = null!;
    [FromTemplate] public SceneObject UnitSelectTapInfantry = null!;
    [FromTemplate] public SceneObject UnitTopSelect = null!;
    [FromTemplate] public SceneObject UnitTopSelectTap = null!;
    [FromTemplate] public SceneObject UnitSpecialSelect = null!;
    [FromTemplate] public SceneObject UnitSpecialSelectTap = null!;
    [FromTemplate] public SceneObject UnitToSpecial = null!;
    [FromTemplate] public SceneObject UnitFromSpecial = null!;

    // Ranges and special modes
    [FromTemplate] public SceneObject UnitBombardRadius = null!;
    /// <summary>
    /// WeaponAttackSectorComponent.ActionsCreate expects that component on this template, and
    /// UnitBombardRadiusComponent.Show expects its own on UnitBombardRadius; without it
    /// GetComponent has nothing to give and the next call on the result fails. The bombard ring
    /// must be drawn for a radius of one cell, because SetRadius uses the range in cells directly
    /// as the scale.
    /// </summary>
    [FromTemplate] public SceneObject UnitAttackSector = null!;
    [FromTemplate] public SceneObject UnitSpecialShieldEmit = null!;
    [FromTemplate] public SceneObject UnitSpecialShieldUnit = null!;
    [FromTemplate] public SceneObject UnitSpecialFoggerEmitAlly = null!;
    [FromTemplate] public SceneObject UnitSpecialFoggerEmitEnemy = null!;
    [FromTemplate] public SceneObject UnitSpecialBuffEmit = null!;
    [FromTemplate] public SceneObject UnitSpecialBuffUnit = null!;

    // Placement, routes and cells
    [FromTemplate] public SceneObject BuildingExitDirection = null!;
    [FromTemplate] public SceneObject BombArrow = null!;
    [FromTemplate] public SceneObject BombPoint = null!;
    [FromTemplate] public SceneObject PatrolLine = null!;
    [FromTemplate] public SceneObject PatrolPoint = null!;
    [FromTemplate] public SceneObject PointTakePosition = null!;
    [FromTemplate] public SceneObject PointTakePositionInvalid = null!;
    [FromTemplate] public SceneObject RallyPoint = null!;
    [FromTemplate] public SceneObject RallyPointLine = null!;
    [FromTemplate] public SceneObject CellEmpty = null!;
    [FromTemplate] public SceneObject CellFree = null!;
    [FromTemplate] public SceneObject CellOccupied = null!;
    [FromTemplate] public SceneObject CellConstr = null!;
    [FromTemplate] public SceneObject MineCellEmpty = null!;
    [FromTemplate] public SceneObject MiningArea = null!;

    // Marks of missions
    [FromTemplate] public SceneObject UnitMarkSelect = null!;
    [FromTemplate] public SceneObject UnitMarkArrow = null!;
    [FromTemplate] public SceneObject UnitMarkQuest = null!;
    [FromTemplate] public SceneObject UnitMarkQuestArrow = null!;
    [FromTemplate] public SceneObject BuildingMarkPlacement = null!;
    [FromTemplate] public SceneObject BuildingMarkArrow = null!;
    [FromTemplate] public SceneObject GroundMarkDestinationArea = null!;
    [FromTemplate] public SceneObject GroundMarkEvacuationEdge = null!;
    [FromTemplate] public SceneObject GroundMarkArrivalsEdge = null!;
    [FromTemplate] public SceneObject GroundMarkRoutePoint = null!;
    [FromTemplate] public SceneObject GroundMarkTournament = null!;

    // Chat, areas and pick-ups
    [FromTemplate] public SceneObject ChatMarker = null!;
    [FromTemplate] public SceneObject FlagArea = null!;
    [FromTemplate] public SceneObject FlagTitle = null!;
    [FromTemplate] public SceneObject ContainerColllect = null!;
    [FromTemplate] public SceneObject BoxColllect = null!;
    [FromTemplate] public SceneObject PumpkinGoodColllect = null!;
    [FromTemplate] public SceneObject PumpkinBadColllect = null!;
    [FromTemplate] public SceneObject TreeColllect = null!;
    [FromTemplate] public SceneObject BonusBoxArea = null!;
    [FromTemplate] public SceneObject BonusBoxTakeableArrow = null!;
    [FromTemplate] public SceneObject CheckPointArea = null!;

    // Fingers of the tutorial
    [FromTemplate] public SceneObject FingerTap = null!;
    [FromTemplate] public SceneObject FingerDoubleTap = null!;
    [FromTemplate] public SceneObject FingerLongTap = null!;
    [FromTemplate] public SceneObject FingerTapAndMove = null!;
    [FromTemplate] public SceneObject FingerSelectRect = null!;

    /// <summary>Default, red, green and yellow.</summary>
    [FromTemplate] public Color[] MarkColors = [];

    /// <summary>Changes the templates themselves, so that every ring of the own selection has the own colour.</summary>
    protected override void OnFirstUpdate()
    {
        // The initial empty array has length 0 and does not meet this, so the template has to
        // supply all four colours, in the order given at the field. A fifth colour fails the check
        // as well.
        SCDebug.Assert(MarkColors.Length == 4, "ActionPrefabCollection::The array 'MarkColors' it does not have a length of 4");
        SceneObject[] rings =
        [
            UnitSelect, UnitSelectTap, UnitSelectInfantryTop, UnitSelectInfantry, UnitSelectTapInfantry, UnitTopSelect, UnitTopSelectTap,
            UnitSpecialSelect, UnitSpecialSelectTap, UnitToSpecial, UnitFromSpecial,
        ];
        // GetComponents gives an array for each ring and SelectMany joins them, so a ring with two
        // colour managers has both set and one with none is passed over. Since the templates are
        // changed, rings copied from them afterwards need no colouring of their own; a copy made
        // earlier keeps what it had.
        foreach (var colors in rings.SelectMany(ring => ring.GetComponents<SpriteColorManager>()))
            colors.SetSelfColor();
    }
}
