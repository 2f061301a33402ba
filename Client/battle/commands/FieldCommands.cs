/*
 * Carries out what the battle does to the field: camera moves, ground marks, selection, blasts and
 * fog. An Initiate turns model data into ids, world positions or a grid while the event is being
 * handled, and Apply later brings them to the screen or the alliance. The camera commands share
 * CameraCommand, which filters by side before it calls their own Apply. While a tutorial quest is
 * being recorded, setting the camera and adding a ground mark go to the tutorial controller
 * instead of happening at once.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>The script moves the camera of one side. An observer may have chosen another since.</summary>
public abstract class CameraCommand : LastCommand, IInitiate<BattleSide>
{
    private int m_sideId;

    public void Initiate(BattleSide side) => m_sideId = side.Id;

    /// <summary>
    /// Sealed, so that a derived command has to override the Apply with two parameters and can't
    /// bypass the test of the side.
    /// </summary>
    protected sealed override void Apply()
    {
        if (IsOwnSide(m_sideId))
            Apply(Screen.BattlefieldCamera, ClientBattleContext.TutorialController);
    }

    protected abstract void Apply(BattlefieldCamera camera, GUIBattleTutorialController tutorial);
}

/// <summary>
/// Also inherits the Initiate that takes the side alone. Sending it with just a side would compile
/// and leave the position and the rest from an earlier use.
/// </summary>
public sealed class LCSideCameraSet : CameraCommand, IInitiate<BattleSide, Point2i, int, float, int, bool>
{
    private Vector3 m_position;
    private int m_rotationY, m_duration;
    private float m_distance;
    private bool m_isShortestRotation;

    public void Initiate(BattleSide side, Point2i cell, int rotationY, float distance, int duration, bool isShortestRotation)
    {
        // Sets the private side id of the base class; without it the command would be tested
        // against the side of its last use.
        Initiate(side);
        (m_position, m_rotationY, m_distance, m_duration, m_isShortestRotation) =
            (BattleMap3DUtils.CellToCenterCellWorldPoint(cell), rotationY, distance, duration, isShortestRotation);
    }

    protected override void Apply(BattlefieldCamera camera, GUIBattleTutorialController tutorial)
    {
        // During a recording the move becomes a step of the quest, with the same five values that
        // would otherwise start the scroll now.
        if (tutorial.IsQuestRecording)
            tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandCameraSet(m_position, m_rotationY, m_distance, m_duration, m_isShortestRotation));
        else
            Screen.Layouts.CameraPositioning.ScrollTo(m_position, m_rotationY, m_distance, m_duration, m_isShortestRotation);
    }
}

public sealed class LCSideCameraSave : CameraCommand
{
    protected override void Apply(BattlefieldCamera camera, GUIBattleTutorialController tutorial) => camera.SaveLocation();
}

public sealed class LCSideCameraRestore : CameraCommand, IInitiate<BattleSide, int>
{
    private int m_duration;

    public void Initiate(BattleSide side, int duration)
    {
        Initiate(side);
        m_duration = duration;
    }

    /// <summary>
    /// The saved location is read when the command runs, not when it is queued, so a save that runs
    /// before it counts.
    /// </summary>
    protected override void Apply(BattlefieldCamera camera, GUIBattleTutorialController tutorial) =>
        Screen.Layouts.CameraPositioning.ScrollTo(camera.SavePosition, camera.SaveRotationY, camera.SaveDistance, m_duration, isShortestRotation: true);
}

public sealed class LCSideCameraTranslateDisable : CameraCommand
{
    protected override void Apply(BattlefieldCamera camera, GUIBattleTutorialController tutorial) =>
        tutorial.RecordCommand(new GUIBattleTutorialQuestItemCommandCameraTranslateDisable());
}

public sealed class LCCommonGroundMarkAdd : LastCommand, IInitiate<int, int, int, int, int, int, int, int>
{
    private GroundMarkCreator m_markCreator = null!;
    private int m_id;

    /// <summary>
    /// The creator is built from plain numbers here, but the mark itself appears only when Execute
    /// is called or the recorded step is played.
    /// </summary>
    public void Initiate(int id, int type, int x, int y, int w, int h, int angle, int color) =>
        (m_id, m_markCreator) = (id, new(id, (GAIMarkGroundType)type, x, y, w, h, angle, (GAIMarkColorType)color));

    protected override void Apply()
    {
        // Only a mark that is made at once is entered under its id here; a recorded one hands its
        // creator over.
        if (ClientBattleContext.TutorialController.IsQuestRecording)
            ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandMarkGround(m_markCreator));
        else
            ClientBattleContext.GroundMarks.Add(m_id, m_markCreator.Execute());
    }
}

public sealed class LCCommonGroundMarkRemove : LastCommand, IInitiate<int>
{
    private int m_id;

    public void Initiate(int id) => m_id = id;

    protected override void Apply() => MarkHelpers.RemoveGroundMark(m_id);
}

public sealed class LCSelectionClear : LastCommand
{
    protected override void Apply() => ClientBattleContext.Selection.ClearSelection();
}

public sealed class LCGUILayoutReset : LastCommand
{
    protected override void Apply()
    {
        // Has to come first: the layout is chosen by the selection, and would otherwise follow the
        // old one.
        ClientBattleContext.Selection.ClearSelection();
        Screen.GUIBattleDispatcher.ActivateLayoutBySelection();
    }
}

/// <summary>A blast without a bullet that anybody saw flying.</summary>
public sealed class LCSideExplosion : InstantCommand, IInitiate<Bullet, int>
{
    private int m_sideId, m_targetType, m_shootIndex;
    private Vector3 m_position;
    private FireType m_fireType = null!;

    public void Initiate(Bullet bullet, int targetType) => (m_sideId, m_position, m_fireType, m_targetType, m_shootIndex) =
        (bullet.Side.Id, BattleMap3DUtils.LogicPointToWorldPoint(bullet.TargetX, bullet.TargetY), bullet.WeType.Visual, targetType, bullet.ShootIndex);

    protected override void Apply()
    {
        var rules = BattleOptimizator.EffectOptimizator;
        // Each enabled effect adds its flag. With explosions on and funnels off only ExplodeEnable
        // is set; with both off nothing is created.
        var styles = (rules.IsCustomExplodeEnabled() ? ExplodeAndFunnelAnimationStyles.ExplodeEnable : 0)
            | (rules.IsCustomFunnelEnabled() ? ExplodeAndFunnelAnimationStyles.FunnelEnable : 0);
        if (styles == ExplodeAndFunnelAnimationStyles.None)
            return;
        var (side, point) = (GetSide(m_sideId), BattleMap3DUtils.GetPointOnSurfaceFast(m_position));
        var blast = AnimationHelper.CreateCustomExplodeAndFunnelAnimation(side, point, m_fireType, m_targetType, styles, m_shootIndex);
        // The animation may be missing, and its settings component is optional, so both are tested
        // before the side is passed on.
        if (blast != null)
            blast.GetComponent<ISideExplosionPrefabSettings>()?.Initiate(side);
    }
}

public sealed class LCAllianceFogChanged : InstantCommand, IInitiate<BattleAlliance>
{
    /// <summary>
    /// Alliance.Dark and Alliance.Fog hold one bit per column, packed into words of this many bits.
    /// </summary>
    private const int CellsOfWord = 32;

    private int m_allianceId;

    /// <summary>Stays from use to use.</summary>
    private BattleCellFoggyState[,]? m_fog;

    public void Initiate(BattleAlliance alliance)
    {
        var map = ClientBattleContext.Battle.Map;
        m_allianceId = alliance.Id;
        // Allocated on first use, with rows first. Later uses overwrite every cell, so nothing of
        // the last fog remains as long as the map keeps its size.
        m_fog ??= new BattleCellFoggyState[map.MapH, map.MapW];
        for (var x = 0; x < map.MapW; x++)
        {
            // Column 37 lies in word 37 / 32 = 1 at bit 37 % 32 = 5, so the mask is 32. The masked
            // value is compared with 0 only, so the sign bit of column 31 does no harm.
            var (explored, seen, bit) = (alliance.Dark[x / CellsOfWord], alliance.Fog[x / CellsOfWord], 1 << (x % CellsOfWord));
            // The names are inverted: a bit missing in Dark means never explored, and that wins. A
            // bit in Dark but not in Fog gives Fogged, and both give Clear.
            for (var y = 0; y < map.MapH; y++)
                m_fog[y, x] = (explored[y] & bit) == 0 ? BattleCellFoggyState.Dark
                    : (seen[y] & bit) == 0 ? BattleCellFoggyState.Fogged
                    : BattleCellFoggyState.Clear;
        }
    }

    /// <summary>
    /// Hands over the reused grid itself, which the next Initiate of this object overwrites.
    /// </summary>
    protected override void Apply() => ClientBattleContext.Alliances.GetValueEx(m_allianceId).FogUpdate(m_fog!);
}

public sealed class LCAllianceReplayFogDisable : InstantCommand
{
    /// <summary>
    /// A new grid has the zero value of BattleCellFoggyState in every cell. Its order is height,
    /// then width, as in LCAllianceFogChanged.
    /// </summary>
    protected override void Apply() =>
        ClientBattleContext.OwnSide.Alliance.FogUpdate(new BattleCellFoggyState[ClientBattleContext.Map.Height, ClientBattleContext.Map.Width]);
}
