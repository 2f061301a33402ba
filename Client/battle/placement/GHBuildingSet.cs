/*
 * Runs the placement of a building from the first ghost to the order sent to the battle.
 * CreatePreBuilding sets up rules, cell, ghost and marks; the touch handlers and rotate buttons
 * then change LocatedCell and Angle, and OnLateUpdate shows whether the place is free.
 * ButtonOkClick checks the refusals and sends the order, after which a wall continues with its
 * next cell and other buildings leave the mode. A null m_ghost means that no placement runs, and
 * the buttons and updates check for it.
 */
using static com.stonecrow.vyr.scenes.battle.BattleControls;

namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>Places a building: its ghost is moved to a place and confirmed there. A wall goes on segment by segment.</summary>
public partial class GHBuildingSet : GHAbstractCameraControl, IBattleReplayRestartable
{
    private const int CameraMotionDurationAtSettingBuilding = 150;
    private const int BuildingsMax = 100, QuarterTurn = 90;

    /// <summary>
    /// Outlives single placements and is emptied only on a scene reset, because a lost headquarters
    /// is offered these places again.
    /// </summary>
    private readonly List<Point2i> m_firstHeadquarterPositions = [];
    private BuildingType m_prototype = null!;
    private bool m_isRedeploy;
    private PlacementRules m_rules = null!;
    private PlacementMarks? m_marks;
    /// <summary>
    /// The cell of the wall segment before the current one, or null until a segment has been
    /// ordered in this placement.
    /// </summary>
    private Point2i? m_wallCellPrev;

    /// <summary>There while a placement runs.</summary>
    private BuildingGhost? m_ghost;

    /// <summary>The footprint's cell with the lowest x and y.</summary>
    public Point2i LocatedCell { get; private set; }

    /// <summary>Of the world, in degrees.</summary>
    public short Angle { get; private set; }

    /// <summary>
    /// Width and height are taken as they stand in the prototype, whatever the angle.
    /// </summary>
    public Recti LocatedRect => new(LocatedCell.x, LocatedCell.y, m_prototype.W, m_prototype.H);

    private short LogicAngle => Util3d.NormalizeAngle360(BattleMap3DUtils.WorldAngleToLogicAngle(Angle));
    private bool IsWall => m_prototype.Type == BuildingType.BU_TYPE_WALL;

    /// <summary>A lost headquarters is being built again.</summary>
    private bool IsHeadquarterStrictlyPlacing => m_prototype.Type == BuildingType.BU_TYPE_HQ && OwnSide.Headquarters.Count < m_firstHeadquarterPositions.Count;

    /// <summary>From the middle of the origin cell to that of the footprint.</summary>
    private Vector3 Offset => new((m_prototype.W - 1) / 2f, 0, (m_prototype.H - 1) / 2f);

    /// <summary>Only the headquarters with which the battle begins are kept.</summary>
    public void SetFirstHeadquarterPosition(Point2i cell)
    {
        // The first position is accepted at any time, further ones only up to tick 1. Repeated
        // cells are ignored.
        if ((m_firstHeadquarterPositions.Count == 0 || ClientBattleContext.CurrentTick <= 1) && !m_firstHeadquarterPositions.Contains(cell))
            m_firstHeadquarterPositions.Add(cell);
    }

    /// <summary>Cuts the construction area of the running placement.</summary>
    public void SetRestrictionArea(Recti area)
    {
        // The rules exist only after a first CreatePreBuilding, and a restriction set without a
        // running placement is dropped.
        if (m_ghost != null)
            m_rules.Area.SetRestrictionArea(area);
    }

    /// <summary>
    /// The order counts: the prototype decides whether this is a lost headquarters, the rules must
    /// exist before SetAngle turns them, and they must be turned before a free cell is looked for.
    /// PutOnCell needs the finished ghost.
    /// </summary>
    public void CreatePreBuilding(GHBuildingSetArgs args)
    {
        (m_prototype, m_isRedeploy, m_wallCellPrev) = (args.Prototype, args.IsRedeploy, null);
        m_rules = new PlacementRules(m_prototype, IsHeadquarterStrictlyPlacing ? m_firstHeadquarterPositions : []);
        // The subtraction binds tighter than the null check, so a saved angle is used unchanged
        // and only the default depends on the map: a rotation of 30 gives 60.
        SetAngle(args.Location?.Angle ?? QuarterTurn - ClientBattleContext.BattleMapInfo.MapRotation);
        // A saved cell is taken as it is. Otherwise a lost headquarters goes to a recorded place,
        // and other buildings start near the middle of the screen.
        LocatedCell = args.Location?.Cell
            ?? (IsHeadquarterStrictlyPlacing ? GoToFirstHeadquarter() : FreeCellNear(new Vector2(Display.Width, Display.Height) / 2));
        m_ghost = new BuildingGhost(m_prototype, LocatedCell, Angle);
        // Created once and kept; later placements reuse the marks after DestroyPreBuilding has
        // reset them.
        m_marks ??= new PlacementMarks();
        if (m_prototype.Type is BuildingType.BU_TYPE_HQ or BuildingType.BU_TYPE_CONSTR_YARD)
            m_marks.UpdateBuildingConstrCoverage(m_prototype, m_rules);
        PutOnCell();
        GUI2D.PanelBuildingSet.Reconstruct(m_ghost.Transform);
    }

    /// <summary>
    /// Captures what CreatePreBuilding needs to resume at the same cell and angle; a placement must
    /// have been created before.
    /// </summary>
    public GHBuildingSetArgs SaveLayout() => new(m_prototype, m_isRedeploy, new GHBuildingSetArgs.BuildingSetLocation(LocatedCell, Angle));

    public void ButtonOkClick()
    {
        if (m_ghost == null)
            return;
        // A refusal leaves the ghost in place, so the player can move it and confirm again.
        if (Refuses())
        {
            m_marks!.PlayTweenForFreeCells();
            return;
        }
        SendOrder();
        // A wall keeps the placement open for its next segment; anything else closes the mode as
        // the cancel button does.
        if (IsWall)
            GoOnWithWall();
        else
            ButtonCancelClick();
    }

    public void ButtonCancelClick() => LeaveMode();

    public void ButtonRotateLeftClick() => ToRotateBuilding(Angle + QuarterTurn);

    public void ButtonRotateRightClick() => ToRotateBuilding(Angle - QuarterTurn);

    public void OnSceneReset() => m_firstHeadquarterPositions.Clear();

    public void OnGameObjectsActivated() { }

    public override void OnStop()
    {
        // Goes first because releasing a grabbed ghost starts a slide. DestroyPreBuilding then
        // clears it, so no later update tries to move a ghost that is gone.
        ReleaseFingers();
        DestroyPreBuilding();
        base.OnStop();
    }

    protected override void OnLateUpdate()
    {
        if (m_ghost == null)
            return;
        // Comes before the marks and the status, so that they follow connectors gained or lost
        // since the last frame.
        m_rules.Area.UpdateCellConnects();
        m_marks!.UpdateCellActions(m_rules, LocatedCell, m_cellPosition);
        m_marks.UpdateCellEmptyActions(m_rules);
        var isFree = m_rules.GetStatus(LocatedCell) == BuildCellStatus.Free;
        m_ghost.Pulse(isFree);
        GUI2D.PanelBuildingSet.ShowAllowed(isFree);
        GUI2D.PanelBuildingSet.SetBuildingSetUiPos(m_ghost.EdgeOnScreen(1), m_ghost.EdgeOnScreen(-1));
    }

    /// <summary>
    /// Subtracting Offset centres the footprint on the point: for a building 3 cells wide, the
    /// origin lies one cell lower than the tapped one.
    /// </summary>
    private Point2i FreeCellNear(Vector2 screenPoint) => Suggest(CellOf(SurfaceAt(screenPoint) - Offset));

    /// <summary>The nearest free place, unless the player wants to find it himself.</summary>
    private Point2i Suggest(Point2i cell) => ClientMainContext.AutoPlaceBuildShowFlag ? m_rules.GetFreePosition(cell) : cell;

    private Point2i GoToFirstHeadquarter()
    {
        // Takes the first recorded place that passes the check, or the very first one if none
        // does. The list cannot be empty here, as the caller requires more recorded places than
        // standing headquarters.
        var cell = m_firstHeadquarterPositions.FirstOrDefault(m_rules.CheckFirstHeadquarterPosition, m_firstHeadquarterPositions[0]);
        FieldCamera.StartMovement(BattleMap3DUtils.CellToCenterCellWorldPoint(cell) + Offset,
            CameraMotionDurationAtSettingBuilding, BattlefieldCameraMovementMeasure.BySystemTime);
        return cell;
    }

    private void SetAngle(int angle)
    {
        // Normalized before the cast, so repeated turns do not let the value grow. The rules are
        // turned along with it to stay in step with the ghost.
        Angle = (short)Util3d.NormalizeAngle360(angle);
        m_rules.Turn(LogicAngle);
    }

    private void ToRotateBuilding(int angle)
    {
        if (m_ghost == null)
            return;
        // LocatedCell stays the same; whether the turned building fits is shown by the next
        // OnLateUpdate.
        SetAngle(angle);
        m_ghost.Transform.Rotation = BattleMap3DUtils.Orientate(Angle);
    }

    /// <summary>Tells the player the first reason against building here and now, if there is one.</summary>
    private bool Refuses()
    {
        // Only one reason is announced, in the order building limit, gold, level access, occupied
        // ground, missing connection. Level 0 is the one that gets built.
        var (level, status) = (m_prototype.Levels[0], m_rules.GetStatus(LocatedCell));
        // Walls neither count towards the limit nor are held back by it: with 100 other buildings
        // standing, a wall can still be placed.
        if (!IsWall && ClientBuildingHelper.GetBuildingCountExceptWalls() >= BuildingsMax)
            return Refuse(BattleUIEventHelper.ReachedMaximumNumberBuildings);
        // Redeploying skips the price check.
        if (!m_isRedeploy && OwnSide.Gold < level.Price)
            return Refuse(BattleUIEventHelper.InsufficientResources);
        if (!ClientBuildingHelper.IsAccessibleLevelPrototype(level))
            return Refuse(() => BattleUIEventHelper.BuildingContributionRequires(level));
        if (status == BuildCellStatus.Occupied)
            return Refuse(BattleUIEventHelper.BuildingCanNotBeBuiltHere, AudioFile.BattleGUI.ItemIntBuildingDenied);
        // Refuse runs only for a disconnected place; for a free one this gives false, which lets
        // the order go out.
        return status == BuildCellStatus.Disconnected && Refuse(BattleUIEventHelper.BuildingIsOutOfConstructionArea, AudioFile.BattleGUI.ItemIntBuildingDenied);

        // Returns true in all cases, so that a check can announce and report its refusal in one
        // statement.
        static bool Refuse(Action announce, AudioFile.BattleGUI sound = AudioFile.BattleGUI.ItemActionDenied)
        {
            Deny(sound);
            announce();
            return true;
        }
    }

    /// <summary>A construction ground stands in for the building until the battle answers the request.</summary>
    private void SendOrder()
    {
        // Ends a slide in progress, because the ground below is placed by m_cellPosition, which
        // must be the cell's centre.
        PutOnCell();
        // The ground and the order carry the same id, which ties the battle's answer to this
        // ground.
        var requestId = ClientBattleContext.GenNextRequestId();
        var ground = BattlePrefabHelper.CreateBuildingGround(OwnSide, m_prototype, m_prototype.Levels[0],
            m_cellPosition + Offset, Angle, ClientBuildingVisibleState.Visible);
        // Without a ground the order is still sent.
        if (ground != null)
            ground.SetRequestId(requestId);
        AICommandHelper.SendBuildingSet(m_prototype, m_isRedeploy, LocatedCell, LogicAngle, requestId);
        VyrVibro.NotifySuccess();
        // Evaluated after the order has used the flag. The count goes down only for a redeploy,
        // and the result decides whether a following wall segment is one too.
        m_isRedeploy = m_isRedeploy && OwnSide.BuildingRedeploy.DecrementCount(m_prototype);
    }

    /// <summary>
    /// Both right-hand values are computed before either is assigned, so the search still sees the
    /// segment before last; then the cell just built becomes the previous one.
    /// </summary>
    private void GoOnWithWall()
    {
        (m_wallCellPrev, LocatedCell) = (LocatedCell, m_rules.FindNextWallCell(LocatedCell, m_wallCellPrev));
        PutOnCell();
        ReleaseFingers();
    }

    /// <summary>
    /// May be called when no placement runs. Clearing m_ghost is what makes the buttons and
    /// OnLateUpdate do nothing afterwards.
    /// </summary>
    private void DestroyPreBuilding()
    {
        m_snapStartTime = null;
        m_marks?.ResetCellActions();
        m_ghost?.Dispose();
        m_ghost = null;
    }
}
