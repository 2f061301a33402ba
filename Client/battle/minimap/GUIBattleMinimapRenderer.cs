/*
 * Keeps a point on the map picture for each known unit, building, flag, bonus box, check point and
 * chat marker, and a trapezoid for the camera. OnCreated makes the pools that units and buildings
 * take their sprites from, and OnFirstUpdate registers the renderer on the screen and fits the
 * picture to the map. From then on OnLateUpdate moves the entity points and the trapezoid. The
 * points hang below two parents scaled by m_scaleFactor, so local places are in cells:
 * ConvertPosition goes from the world to the picture, and MoveCamera goes back.
 */
namespace com.stonecrow.vyr.scenes.battle.gui.minimap;

/// <summary>The map from above with a point for all that the player knows of. Pressing it takes the camera there.</summary>
public sealed partial class GUIBattleMinimapRenderer : SceneComponent
{
    /// <summary>
    /// Point sizes are given in cells and multiplied by this: a size of 1.5 makes a sprite of 6
    /// pixels.
    /// </summary>
    private const int PixelsPerPointCell = 4;
    private const int PointsToAdd = 20;
    /// <summary>
    /// The camera distance at which the trapezoid has its own size; at a distance of 60 it is drawn
    /// 1.5 times as large.
    /// </summary>
    private const float FrameDistance = 40;
    private const float MarkOffset = 1.5f;

    private static readonly Vector3 Parked = new(10, 10, 100000);

    /// <summary>How a pin turns so that it stays on the picture, by the third of the map that it stands in: [row, column].</summary>
    private static readonly int[,] PinAngles = { { 315, 0, 45 }, { 270, 0, 90 }, { 225, 180, 135 } };

    [FromTemplate] private UIWidget m_box = null!;
    [FromTemplate] private UITexture m_texture = null!, m_fogTexture = null!;
    [FromTemplate] private Transform m_pointsParent = null!, m_actionsParent = null!;
    [FromTemplate] private SceneObject m_cameraTrapezoidPrefab = null!, m_pointUnitPrefab = null!, m_pointBuildingPrefab = null!, m_pointFlagPrefab = null!;
    [FromTemplate] private SceneObject m_pointBonusBoxPrefab = null!, m_pointCheckPointPrefab = null!, m_pointEdgeEvacuationPrefab = null!;
    [FromTemplate] private SceneObject m_pointArrowPrefab = null!, m_pointChatMarkerPrefab = null!;
    [FromTemplate] private Tween m_borderActionRed = null!, m_borderActionGreen = null!, m_borderActionBlue = null!;

    /// <summary>
    /// Neutral buildings are not in here, so neither OnLateUpdate nor UpdateColor touches their
    /// points.
    /// </summary>
    private readonly Dictionary<IClientEntityOwnable, UISprite> m_entities = new(600);
    private readonly Dictionary<ClientFlag, GUIBattleMinimapFlag> m_flags = [];
    /// <summary>
    /// Bonus boxes and check points share this one, keyed by the object itself.
    /// </summary>
    private readonly Dictionary<ClientEventObject, SceneObject> m_eventObjects = [];
    private readonly Dictionary<int, SceneObject> m_chatMarkers = [];
    private NotDeactivatedStagehandPool<UISprite> m_unitPointPool = null!, m_buildingPointPool = null!;
    private Transform m_cameraTrapezoid = null!;
    /// <summary>
    /// The border started last. It stays set after its tween has finished and hidden it.
    /// </summary>
    private Tween? m_activeBorderAction;

    /// <summary>Pixels for one cell.</summary>
    private Vector3 m_scaleFactor = Vector3.One;

    /// <summary>The upper right one, in pixels of the screen.</summary>
    public Vector2 Corner => Screen.GUI2DCamera.WorldToScreen(m_box.Transform.ToWorldPoint(new(m_box.Width, m_box.Height, 0))).AsVector2();

    private static BattleScreen Screen => ClientBattleContext.Screen;

    private static int MapRotation => ClientBattleContext.BattleMapInfo.MapRotation;

    private static bool IsFastExecution => ClientBattleContext.LogicCommandContext.Graphics.IsFastExecution;

    public void UnitAdd(ClientUnit unit) => EntityAdd(unit, m_unitPointPool, Vector2.One);

    public void UnitRemove(ClientUnit unit) => EntityRemove(unit, m_unitPointPool);

    public void BuildingAdd(ClientBuilding building) => EntityAdd(building, m_buildingPointPool, GetPointSize(building.Prototype));

    public void BuildingRemove(ClientBuilding building) => EntityRemove(building, m_buildingPointPool);

    /// <summary>
    /// The point is not stored: it keeps the neutral colour and the place that it gets here.
    /// </summary>
    public void NeutralBuildingAdd(BuildingType type, Transform place) =>
        CreateEntityPoint(m_buildingPointPool, Screen.NeutralSideAppearance.BuildingMinimapColor, GetPointSize(type), place.Position);

    /// <summary>
    /// Points take their colour when they are added, so this has to run when something that
    /// GetColor reads has changed, such as AllianceColor.
    /// </summary>
    public void UpdateColor()
    {
        foreach (var (entity, point) in m_entities)
            point.Color = GetColor(entity);
    }

    public void FlagAdd(ClientFlag flag)
    {
        // Checked before anything is cloned, so that a repeated add leaves the first point alone
        // and starts no animation.
        if (m_flags.ContainsKey(flag))
            return;
        m_flags[flag] = CreateActionPoint(m_pointFlagPrefab, flag.Transform.Position).GetComponent<GUIBattleMinimapFlag>()!;
        m_flags[flag].SetFlag(flag.ModelId);
        // Comes last because FlagChange looks the point up in m_flags. It gives the new flag its
        // colour, and a new flag is announced just like one that changes hands.
        FlagChange(flag);
    }

    /// <summary>
    /// The flag must have been added before. One without a side gets the neutral colour.
    /// </summary>
    public void FlagChange(ClientFlag flag)
    {
        var point = m_flags.GetValueEx(flag);
        point.Recolor(flag.Side?.Appearance.OtherMinimapColor ?? Screen.NeutralSideAppearance.OtherMinimapColor);
        point.PlayAnimation();
        StartBorderAction(m_borderActionGreen);
    }

    public void FlagRemove(ClientFlag flag)
    {
        SceneObject.Destroy(m_flags.GetValueEx(flag).SceneObject);
        m_flags.Remove(flag);
    }

    public void BonusBoxAdd(ClientBonusBox box)
    {
        // A box that already has a point is not announced a second time here.
        if (TryAddPoint(box, m_pointBonusBoxPrefab))
            BonusBoxDetected(box);
    }

    public void BonusBoxTakeable(ClientBonusBox box)
    {
        // The box keeps its point and is only announced again; one without a point is passed over.
        if (m_eventObjects.ContainsKey(box))
            BonusBoxDetected(box);
    }

    public void BonusBoxRemove(ClientBonusBox box) => RemovePoint(m_eventObjects, box);

    public void CheckPointAdd(ClientCheckPoint checkPoint)
    {
        if (TryAddPoint(checkPoint, m_pointCheckPointPrefab))
            StartBorderAction(m_borderActionGreen);
    }

    public void CheckPointRemove(ClientCheckPoint checkPoint) => RemovePoint(m_eventObjects, checkPoint);

    /// <summary>The caller destroys the point together with the mark.</summary>
    public Transform? CreateMarkGround(Transform mark, GAIMarkGroundType type, int angle, int id, GAIMarkColorType color, Type caller)
    {
        // The lines below rely on this check: whatever is not a DestinationArea takes the edge
        // prefab.
        if (type is not (GAIMarkGroundType.DestinationArea or GAIMarkGroundType.EvacuationEdge or GAIMarkGroundType.ArrivalsEdge))
        {
            SCDebug.Error($"An invalid value of GroundMark type (type={type})");
            return null;
        }
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var prefab = type == GAIMarkGroundType.DestinationArea ? m_pointArrowPrefab : m_pointEdgeEvacuationPrefab;
        // Moves the point back from the mark, against the direction of the angle: 0 degrees lowers
        // Z by 1.5, 90 degrees raises X by 1.5. An evacuation edge is turned by a further 180
        // degrees, so it points the opposite way to an arrivals edge. The angle is a direction on
        // the map, so the map's rotation is not taken out.
        var point = CreateActionPoint(prefab, mark.Position - new Vector3(-sin, 0, cos) * MarkOffset,
            type == GAIMarkGroundType.EvacuationEdge ? angle + 180 : angle, false);
        EmberUtils.RecoloredWidgets(point.GetComponentsInChildren<UIWidget>(), MarkHelpers.GetColor(id, color, caller));
        StartBorderAction(m_borderActionGreen);
        return point.Transform;
    }

    public void ChatMarkerAdd(int messageId, ClientBattleSide side, Point2i cell, string text)
    {
        var map = ClientBattleContext.Map;
        // On a map of 100 by 100, the cell x=50, y=5 is in row 0, column 1 and gives 0 degrees;
        // x=3, y=95 is in row 2, column 0 and gives 225.
        var angle = PinAngles[Zone(cell.y, map.Height, 10), Zone(cell.x, map.Width, 15)];
        var point = CreateActionPoint(m_pointChatMarkerPrefab, BattleMap3DUtils.CellToCenterCellWorldPoint(cell), angle, false);
        // The letter gets the opposite angle, so the two turns cancel out.
        point.GetComponent<GUIBattleMinimapChatMarker>()!.Show(side, text, -angle);
        // Add throws on an id that is already present, so a message needs ChatMarkerRemove before
        // its id can be used again.
        m_chatMarkers.Add(messageId, point);
        StartBorderAction(m_borderActionBlue);

        // Only a narrow margin counts as the edge. With a size of 100 and 15 margins in it, the
        // margin is 7 cells: 0 to 6 give zone 0, 7 to 92 zone 1, and 93 to 99 zone 2.
        static int Zone(int place, int size, int marginsInSize) =>
            place < GUIUtils.DivCeiling(size, marginsInSize) ? 0 : place < size - GUIUtils.DivCeiling(size, marginsInSize) ? 1 : 2;
    }

    public void ChatMarkerRemove(int messageId) => RemovePoint(m_chatMarkers, messageId);

    /// <summary>On whole pixels of the picture.</summary>
    public Vector3 ConvertPosition(Vector3 world) =>
        new Vector3(MathF.Round(world.X * m_scaleFactor.X), MathF.Round(world.Z * m_scaleFactor.Y), 0) / m_scaleFactor;

    protected override void OnCreated()
    {
        // The borders start hidden, and each hides itself when its tween ends, so
        // StartBorderAction only has to show one.
        foreach (var border in (Tween[])[m_borderActionRed, m_borderActionGreen, m_borderActionBlue])
        {
            border.SceneObject.SetActive(false);
            border.AddFinished(() => border.SceneObject.SetActive(false));
        }
        // Both pools have to exist before the first unit or building is added, since
        // CreateEntityPoint pops from them without a check.
        m_unitPointPool = new(60, PointsToAdd, m_pointUnitPrefab, m_pointsParent, Parked, Quaternion.Identity, Vector3.One);
        m_buildingPointPool = new(40, PointsToAdd, m_pointBuildingPrefab, m_pointsParent, Parked, Quaternion.Identity, Vector3.One);
        CreateAlerts();
    }

    protected override void OnFirstUpdate()
    {
        // Leaving here keeps m_cameraTrapezoid null, and OnLateUpdate does nothing as long as it
        // is.
        if (!ClientBattleContext.IsInitialized)
            return;
        // The screen holds one renderer, so the place must still be empty.
        SCDebug.AssertIsNull(Screen.MinimapRenderer);
        Screen.MinimapRenderer = this;
        m_cameraTrapezoid = LoomTools.AddChild(m_actionsParent, m_cameraTrapezoidPrefab).Transform;
        // Sets the scale that ConvertPosition uses; before this it is one pixel for one cell.
        FitToMap(new(ClientBattleContext.Map.Width, ClientBattleContext.Map.Height));
        m_fogTexture.MainTexture = Screen.MinimapFogRenderer.Picture;
        m_texture.MainTexture = ClientBattleContext.BattleResourcesLoader.LoadMinimapTexture(ClientBattleContext.BattleMapInfo.MinimapTextureFilename);
    }

    protected override void OnLateUpdate()
    {
        if (m_cameraTrapezoid == null)
            return;
        // Entities move, so their points follow in each late update. Flags, boxes, check points
        // and chat markers keep the place they were created at.
        foreach (var (entity, point) in m_entities)
            point.Transform.LocalPosition = ConvertPosition(entity.TransformCache.Position);
        var camera = Screen.BattlefieldCamera;
        m_cameraTrapezoid.LocalPosition = ConvertPosition(camera.Position);
        // A turn about the world's Y axis, seen from above, runs the other way about the picture's
        // Z axis, hence the minus.
        m_cameraTrapezoid.LocalEulerAngles = new(0, 0, -camera.RotationY);
        // Not divided by m_scaleFactor, unlike the points: the trapezoid stands for a stretch of
        // the map and has to grow with its scale.
        m_cameraTrapezoid.LocalScale = new(new Vector2(camera.Distance / FrameDistance), 1);
    }

    private void OnPress(bool isPressed)
    {
        // The selected building survives the press only while the active layout allows the camera
        // to be moved; otherwise the selection is cleared first.
        var keepsBuilding = Screen.GUIBattleDispatcher.ActiveLayout is IGUIBattleLayoutCameraUsable { IsCameraTranslateAllowed: true };
        if (!keepsBuilding && ClientBattleContext.Selection.SelectedBuilding != null)
            ClientBattleContext.Selection.ClearSelection();
        MoveCamera();
    }

    private void OnDrag(Vector2 delta) => MoveCamera();

    private void MoveCamera()
    {
        // The local place needs no further scaling: the parent's origin is the picture's lower
        // left corner and its unit is one cell, so x and y serve directly as the world's X and Z.
        var place = m_actionsParent.ToLocalPoint(Screen.GUI2DCamera.ScreenToWorld(new(Pointer.Position, 0)));
        Screen.BattlefieldCamera.TranslateTo(new(place.X, 0, place.Y));
        ClientBattleContext.Statistics.UIBattleStatistics.IncrementMinimapTapCount();
    }

    /// <summary>The picture and its box take the map's shape; below the two parents one unit is one cell.</summary>
    private void FitToMap(Vector2 cells)
    {
        // The longer side gets 1. A map of 200 by 100 cells has a share of (1, 0.5), and in a
        // texture of 256 by 256 pixels a size of (256, 128).
        var share = cells / MathF.Max(cells.X, cells.Y);
        var size = Vector2.Round(share * Math.Min(m_texture.Width, m_texture.Height));
        // What the picture leaves free of the texture's old size, which must be read before it is
        // overwritten below. A quarter turn swaps the sides: in the example the box loses 128
        // pixels of height, but at 90 degrees 128 pixels of width.
        var spare = new Vector2(m_texture.Width, m_texture.Height) - (MapRotation % 180 == 0 ? size : new(size.Y, size.X));
        (m_box.Width, m_box.Height) = (m_box.Width - (int)spare.X, m_box.Height - (int)spare.Y);
        var own = GetComponent<UIWidget>()!;
        (own.Width, own.Height) = (m_texture.Width, m_texture.Height) = (m_fogTexture.Width, m_fogTexture.Height) = ((int)size.X, (int)size.Y);
        // Cuts the map's part out of the middle of the fog picture: a share of (1, 0.5) takes the
        // full width and the heights from 0.25 to 0.75.
        m_fogTexture.UVRect = new((1 - share.X) / 2, (1 - share.Y) / 2, share.X, share.Y);
        m_pointsParent.LocalScale = m_actionsParent.LocalScale = m_scaleFactor = new(size / cells, 1);
        // Moves the origin from the picture's centre to its lower left corner, where cell 0, 0
        // lies.
        m_pointsParent.LocalPosition = m_actionsParent.LocalPosition = new(-size / 2, 0);
        // Turns the whole picture. Points that should stay upright add MapRotation again in
        // SetActionPointLocation.
        Transform.LocalEulerAngles = new(0, 0, -MapRotation);
    }

    /// <summary>
    /// In cells, and square for widths 1 and 2, whatever the height. With 4 pixels a cell, a wall
    /// gets 3 pixels, another building of width 1 gets 4, and one of width 2 gets 6. One of 3 by 4
    /// cells gets two thirds of its size, 8 by 11 pixels after rounding.
    /// </summary>
    private static Vector2 GetPointSize(BuildingType type) => type.W switch
    {
        1 => new(type.Type == BuildingType.BU_TYPE_WALL ? 0.75f : 1),
        2 => new(1.5f),
        _ => new Vector2(type.W, type.H) * 2 / 3,
    };

    private static Color GetColor(IClientEntityOwnable entity)
    {
        // With alliance colours there are just two, one for each answer of IsLeftEntity. Otherwise
        // own entities are white, except when IsOB is set, and the rest wear their side's colour.
        if (ClientBattleContext.AllianceColor)
            return BattleEntityUtils.IsLeftEntity(entity) ? BattleEntityUtils.OwnLifeColor : BattleEntityUtils.EnemyLifeColor;
        return BattleEntityUtils.IsOwnEntity(entity) && !BattleStartModeHelper.IsOB ? Color.White : entity.Side.Appearance.BuildingMinimapColor;
    }

    private static void RemovePoint<TKey>(Dictionary<TKey, SceneObject> points, TKey key) where TKey : notnull
    {
        // A key without a point is ignored, so removing twice does no harm.
        if (points.Remove(key, out var point))
            SceneObject.Destroy(point);
    }

    /// <summary>
    /// A known entity returns before a sprite is popped, so none is lost from the pool.
    /// EntityRemove must be given the same pool, because the sprite goes back to the one named
    /// there.
    /// </summary>
    private void EntityAdd(IEntityLivingWeaponOwner entity, NotDeactivatedStagehandPool<UISprite> pool, Vector2 size)
    {
        if (m_entities.ContainsKey(entity))
            return;
        m_entities[entity] = CreateEntityPoint(pool, GetColor(entity), size, entity.TransformCache.Position);
        if (!BattleEntityUtils.IsAllyEntity(entity))
            EnemyDetected(entity);
    }

    private void EntityRemove(IClientEntityOwnable entity, NotDeactivatedStagehandPool<UISprite> pool)
    {
        if (!m_entities.Remove(entity, out var point))
            return;
        pool.Push(point);
        if (!BattleEntityUtils.IsAllyEntity(entity))
            EnemyInvisibled(entity);
    }

    /// <summary>
    /// The key is tested first because the argument of TryAdd is built before TryAdd can refuse it,
    /// which would leave a cloned point that nobody holds.
    /// </summary>
    private bool TryAddPoint(ClientEventObject eventObject, SceneObject prefab) =>
        !m_eventObjects.ContainsKey(eventObject) && m_eventObjects.TryAdd(eventObject, CreateActionPoint(prefab, eventObject.Transform.Position));

    private UISprite CreateEntityPoint(NotDeactivatedStagehandPool<UISprite> pool, Color color, Vector2 size, Vector3 position)
    {
        var point = pool.Pop();
        var pixels = Vector2.Round(size * PixelsPerPointCell);
        (point.Color, point.Width, point.Height) = (color, (int)pixels.X, (int)pixels.Y);
        SetActionPointLocation(point.Transform, position, 0, true);
        return point;
    }

    private SceneObject CreateActionPoint(SceneObject prefab, Vector3 position, float angle = 0, bool withMapRotation = true)
    {
        var point = SceneObject.Clone(prefab, m_actionsParent, false);
        SetActionPointLocation(point.Transform, position, angle, withMapRotation);
        return point;
    }

    /// <summary>A point keeps its own size in pixels; with the map's rotation it also stays upright.</summary>
    private void SetActionPointLocation(Transform point, Vector3 position, float angle, bool withMapRotation)
    {
        // With 2.5 pixels a cell, a world X of 10.3 is 25.75 pixels, rounds to 26 and is stored as
        // 10.4 cells.
        point.LocalPosition = ConvertPosition(position);
        point.LocalEulerAngles = new(0, 0, withMapRotation ? angle + MapRotation : angle);
        // Cancels the parent's scale: at 1.28 pixels a cell the point gets 1 / 1.28, and together
        // they make 1.
        point.LocalScale = Vector3.One / m_scaleFactor;
    }

    /// <summary>
    /// Shows one border at a time. The one before is hidden even if it is still playing, and
    /// starting the same one again plays it from its beginning. During fast execution none is
    /// started.
    /// </summary>
    private void StartBorderAction(Tween border)
    {
        if (IsFastExecution)
            return;
        if (m_activeBorderAction != null)
            m_activeBorderAction.SceneObject.SetActive(false);
        m_activeBorderAction = border;
        border.SceneObject.SetActive(true);
        border.ResetAndPlay();
    }
}
