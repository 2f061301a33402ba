using com.stonecrow.vyr.scenes.battle.map.gai;
using com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;
using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

namespace com.stonecrow.vyr.tools.missions;

/// <summary>Shows the script of a mission on its map, and writes every change into its file at once.</summary>
public sealed partial class MissionEditor : SceneComponent
{
    public const string Scene = "mission_editor";

    private const float FirstDistance = 30;
    private const string Reread = "The file has changed meanwhile and was read anew. Please make your change again.";

    private static (MissionDescription Mission, string Path, ClientBattleDifficulty Difficulty) opened;

    [FromTemplate] private AbstractBattlefieldCamera rig = null!;
    [FromTemplate] private MissionOutlines view = null!;
    [FromTemplate] private UILabel title = null!, cell = null!, mistake = null!;

    private ScriptFile file = null!;
    private object? chosen;
    private bool isOutdated;

    private static GAISettings Settings => GAISettings.FindGAI()!;

    private static Dictionary<Type, Type> Components => field ??= typeof(GAICommandAbstractComponent).Assembly.GetTypes()
        .SelectMany(type => type.GetCustomAttributes(typeof(GAICommandAttribute), false).Cast<GAICommandAttribute>().Select(entry => (entry.CommandClass, type)))
        .ToDictionary();

    private GAI Script => file.Script;

    /// <param name="path">Of the script.</param>
    public static void Open(MissionDescription mission, string path, ClientBattleDifficulty difficulty)
    {
        opened = (mission, path, difficulty);
        SceneLoader.Load(Scene);
    }

    public void Close() => GameLoop.Quit();

    public void RemoveChosen()
    {
        var isWritten = chosen switch
        {
            GAICommand command => file.Remove(command),
            GAIBuildingsBase plan => file.Remove(plan),
            GAIBuilding entry => RemoveFromPlan(entry),
            _ => true,
        };
        Finish(isWritten, null);
    }

    public void MoveUp() => Move(-1);

    public void MoveDown() => Move(1);

    protected override void OnCreated()
    {
        GAIEditorContext.Initiate();
        PointerListener.Of(SceneObject).Click = _ => ChooseAt(Pointer.Position);
        PointerListener.Of(SceneObject).Drag = (_, delta) => Drag(delta);
        PointerListener.Of(SceneObject).Scroll = (_, by) => rig.TranslateTo(rig.Position, rig.RotationY, rig.Distance * (1 - by * 0.2f), false);
        Pointer.Fallback = SceneObject;
    }

    protected override void OnFirstUpdate()
    {
        var (mission, path, difficulty) = opened;
        var seats = BattleSeat.Of(mission, mission.Fraction.Id);
        (Settings.Asset, Settings.MapRotation, Settings.Difficulty) = (path, mission.MapRotation, difficulty);
        Settings.Fractions = [.. seats.Select(seat => seat.Fraction)];
        var map = MapBundles.Content.Maps[mission.Map.File];
        MapBundles.CreateField(map);
        file = new ScriptFile(path);
        title.Text = Path.GetFileName(path);
        var first = Script.Commands.Select(PlaceOf).FirstOrDefault(place => place != null) ?? new(map.Width / 2f, map.Height / 2f);
        rig.TranslateTo(new Vector3(first.X, 0, first.Y), mission.MapRotation, FirstDistance, false);
        BuildMenu();
        Show();
    }

    protected override void OnUpdate()
    {
        if (Input.KeyDown(KeyCode.Escape))
            menu.SetActive(false);
        if (isOutdated && Pointer.Current == null)
            Show();
        var under = BattleMap3DUtils.CellUnderPoint(PointAt(Pointer.Position));
        cell.Text = $"{under.x}, {under.y}";
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Pointer.Fallback, SceneObject))
            Pointer.Fallback = null;
        GAIEditorContext.Initiate();
    }

    private Vector3 PointAt(Vector2 screen) => BattleMap3DUtils.PointOnSurfaceByScreenPoint(screen, rig.CachedCamera);

    private void Drag(Vector2 delta)
    {
        var (from, to) = (BattleMap3DUtils.PointOnPlaneUpByScreenPoint(Pointer.Position - delta, rig.CachedCamera), BattleMap3DUtils.PointOnPlaneUpByScreenPoint(Pointer.Position, rig.CachedCamera));
        rig.TranslateTo(rig.Position + from - to);
    }

    private void ChooseAt(Vector2 screen)
    {
        var point = PointAt(screen);
        var found = view.Find(new(point.X, point.Z));
        if (found != null && rows.TryGetValue(found, out var row))
            row.Value = true;
    }

    private void Move(int by)
    {
        if (chosen is GAICommand command)
            Finish(file.Move(command, by), command);
    }

    /// <summary>Upgrades go with the building that they are of, and what is left has new numbers.</summary>
    private bool RemoveFromPlan(GAIBuilding entry)
    {
        var component = plans.Keys.First(component => component.Building == entry);
        var plan = component.BuildingsBase!;
        var gone = new List<GAIBuilding>();
        component.OnDestroyNotify += removed => Take(removed.Building);
        if (component is GAIBuildingConstrComponent construction)
            construction.BuildingUpgradeComponents.ForEach(upgrade => upgrade.OnDestroyNotify += removed => Take(removed.Building));
        plans.Remove(component);
        SceneObject.DestroyNow(component.SceneObject);
        return file.Remove(plan, [.. gone]);

        void Take(GAIBuilding removed)
        {
            gone.Add(removed);
            plan.Buildings.Remove(removed);
        }
    }

    /// <summary>After a change: the script as it is now, or why the change has to be made again. A click that has ended the typing still finds its target.</summary>
    private void Finish(bool isWritten, object? next)
    {
        chosen = isWritten ? next : null;
        isOutdated = true;
        if (isWritten)
            mistake.Text = "";
        else
            Refuse(Reread);
    }

    /// <summary>A click that has ended the typing leads nowhere, so that the reason is read.</summary>
    private void Refuse(string reason)
    {
        mistake.Text = reason;
        Pointer.CancelClick();
    }
}
