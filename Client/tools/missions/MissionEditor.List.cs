/*
 * Rebuilds the whole list and everything drawn on the map from the script. Show clears the old
 * components, then walks the building plans and the commands; each entry gets a component, and
 * from it come its row, its shapes in the view and, for a known building, a model joined to it in
 * GAIEditorContext. Components and rows don't outlive a rebuild, so what must last (the chosen
 * record, the folded bases, the hidden marks) is held by script record or by index. A click on a
 * row goes to Choose, one on a base's heading to Fold.
 */
using com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;
using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

namespace com.stonecrow.vyr.tools.missions;

// The list at the left and the marks and models on the map, which say the same.
public sealed partial class MissionEditor
{
    private readonly Dictionary<SceneObject, UIToggle> rows = [];
    private readonly Dictionary<GAIBuildingComponent, GAIBuildingsBaseComponent> plans = [];
    private readonly HashSet<int> folded = [];

    /// <summary>The entries whose marks are switched off.</summary>
    private readonly HashSet<object> hidden = new(ReferenceEqualityComparer.Instance);

    [FromTemplate] private UIScrollView list = null!;
    [FromTemplate] private SceneObject headingRow = null!, entryRow = null!;

    private SceneObject? entries;

    private static GAICommandAbstractComponent Represent(GAICommand command, SceneObject parent)
    {
        // The lookup is by exact type; a command class without an entry in Components gets the
        // plain component.
        var component = (GAICommandAbstractComponent)Child(parent).AddComponent(Components.GetValueOrDefault(command.GetType(), typeof(GAICommandPlainComponent)));
        component.Command = command;
        component.OnDestroyNotify = gone => GAIEditorContext.DestroyModels(gone.SceneObject);
        return component;
    }

    private static SceneObject Child(SceneObject parent)
    {
        var child = new SceneObject("entry");
        child.Transform.SetParent(parent.Transform, false);
        return child;
    }

    private void Show()
    {
        isOutdated = false;
        Clear();
        entries = new SceneObject("entries");
        for (var i = 0; i < Script.Buildings.Count; i++)
            ShowPlan(i, Script.Buildings[i]);
        AddHeading("Commands", () => Choose(null));
        // Only commands meant for their side's faction are counted, disabled ones too: if the
        // second of three isn't meant, the rows read 0, blank, 1.
        var number = 0;
        foreach (var command in Script.Commands)
            ShowCommand(Represent(command, entries), Settings.IsMeant(command) ? $"{number++}" : "");
        list.GetComponent<UITable>()!.RepositionNext = true;
        ShowSheet();
    }

    private void Clear()
    {
        // Their plans are gone already when they go, or they would be numbered anew.
        foreach (var plan in plans.Values)
            plan.BuildingsBase = null;
        Empty(list);
        SceneObject.DestroyNow(entries);
        view.Clear();
        rows.Clear();
        plans.Clear();
    }

    private void ShowPlan(int index, GAIBuildingsBase plan)
    {
        // The components and models are made even for a folded base; Join leaves out only the
        // rows.
        var baseComponent = LoomTools.AddChild<GAIBuildingsBaseComponent>(entries!);
        (baseComponent.BuildingsBase, baseComponent.IsExpanded) = (plan, !folded.Contains(index));
        AddHeading($"{(baseComponent.IsExpanded ? "-" : "+")} Base {index}: {plan.Buildings.Count}", () => Fold(index, plan));
        foreach (var entry in plan.Buildings.OfType<GAIBuildingConstr>())
        {
            var component = LoomTools.AddChild<GAIBuildingConstrComponent>(baseComponent.SceneObject);
            (component.BuildingConstr, component.BuildingsBase, component.BuildingsBaseComponent) = (entry, plan, baseComponent);
            // This must be set before Join, which hands it to the row. The upgrades read it from
            // their construction.
            component.NeedDraw = !hidden.Contains(entry);
            Join(component, baseComponent);
            foreach (var upgrade in plan.Buildings.OfType<GAIBuildingUpgrade>().Where(upgrade => upgrade.Id == entry.Id))
            {
                // The construction must be set before Join, since the upgrade's text takes its
                // place and kind from there.
                var raised = LoomTools.AddChild<GAIBuildingUpgradeComponent>(baseComponent.SceneObject);
                (raised.BuildingUpgrade, raised.BuildingsConstrComponent) = (upgrade, component);
                Join(raised, baseComponent);
            }
        }
    }

    private void Join(GAIBuildingComponent component, GAIBuildingsBaseComponent plan)
    {
        plan.BuildingComponents.Add(component);
        plans.Add(component, plan);
        component.OnDestroyNotify = gone => GAIEditorContext.DestroyModels(gone.SceneObject);
        var side = GAIEditorHelper.GetMainColor(2, 0);
        // Only constructions have a site; an upgrade gets a row but no model, and null as the
        // state of its mark.
        if (component is IGAIModelComponent { Site: var site })
            ShowModel(component.SceneObject, site, 2, side, () => component.NeedDraw);
        if (plan.IsExpanded)
            AddRow(component.SceneObject, component.Building).Show("", component.CommandName, component.ContentFmt, GAICommandColors.Yellow, side, true,
                component is GAIBuildingConstrComponent ? component.NeedDraw : null, draws => component.NeedDraw = Keep(component.Building, draws));
    }

    private void ShowCommand(GAICommandAbstractComponent component, string number)
    {
        var runs = Settings.Runs(component.Command);
        component.NeedDraw = !hidden.Contains(component.Command);
        // Passed as a function, so the view can read the current NeedDraw after the row has
        // changed it.
        bool IsShown() => component.NeedDraw;
        // A command that doesn't run with the current settings still gets a row, but nothing on
        // the map. Buildings are tested first because they also report CanDraw, and would
        // otherwise go to the plain shapes.
        if (runs && component is IGAIModelComponent { Site: var site })
            ShowModel(component.SceneObject, site, component.Command.SideId, component.Color, IsShown);
        else if (runs && component.CanDraw)
            foreach (var shape in MissionShape.Of(component.Command))
                view.Add(component.SceneObject, component.Color, shape, IsShown);
        AddRow(component.SceneObject, component.Command).Show(number, component.CommandName, component.ContentFmt, component.Color, component.MainColor, runs,
            component.CanDraw ? component.NeedDraw : null, draws => component.NeedDraw = Keep(component.Command, draws));
    }

    /// <summary>The components are made anew after each change.</summary>
    private bool Keep(object entry, bool draws)
    {
        if (draws)
            hidden.Remove(entry);
        else
            hidden.Add(entry);
        return draws;
    }

    /// <summary>A new building has no kind yet: it shows as one cell.</summary>
    private void ShowModel(SceneObject entry, GAIModelSite site, int side, Color color, Func<bool> isShown)
    {
        var type = MapBundles.Content.Types.Buildings.GetValueOrDefault(Settings.TypeOf(side, site.TypeId));
        view.Add(entry, color, MissionShape.Of(site, type), isShown);
        if (type == null)
            return;
        // The site is a corner, so half the size leads to the middle: X 10 with W 3 gives 11.5.
        var middle = BattleMap3DUtils.GetPointOnSurface(new Vector3(site.X + type.W / 2f, 0, site.Y + type.H / 2f));
        var model = SceneObject.Clone(Assets.Load<SceneObject>(type.ModelName)!, middle, BattleMap3DUtils.Orientate(site.Angle));
        StageTroop.Paint(model, side == 1 ? Color.Blue : Color.Red);
        GAIEditorContext.Join(model, entry);
    }

    private MissionRow AddRow(SceneObject entry, object record)
    {
        var added = LoomTools.AddChild(list.SceneObject, entryRow)!;
        added.SetActive(true);
        var toggle = rows[entry] = added.GetComponent<UIToggle>()!;
        // Set before Changed is attached, so that marking the row can't call Choose during the
        // rebuild. The chosen record finds its new scene object here, as the old one is gone.
        toggle.Value = record == chosen;
        if (toggle.Value)
            view.Chosen = entry;
        toggle.Changed = () =>
        {
            if (toggle.Value)
                Choose(record, entry);
        };
        return added.GetComponent<MissionRow>()!;
    }

    private void AddHeading(string text, Action clicked)
    {
        var added = LoomTools.AddChild(list.SceneObject, headingRow)!;
        added.SetActive(true);
        added.GetComponent<MissionRow>()!.ShowHeading(text);
        added.GetComponent<UIToggle>()!.Changed = clicked;
    }

    private void Fold(int index, GAIBuildingsBase plan)
    {
        // Remove returns false for a base that wasn't folded, so each click turns the state round.
        if (!folded.Remove(index))
            folded.Add(index);
        chosen = plan;
        Show();
    }

    private void Choose(object? record, SceneObject? entry = null)
    {
        (chosen, view.Chosen) = (record, entry);
        mistake.Text = "";
        if (PlaceOf(record) is { } place)
            rig.TranslateTo(new Vector3(place.X, 0, place.Y));
        ShowSheet();
    }

    /// <summary>
    /// A command's place is the first point of its first shape that has points, or null if there is
    /// none. Upgrades, plans and null have no place either, and then Choose leaves the camera where
    /// it is. The map's Y becomes the world's Z there.
    /// </summary>
    private static Vector2? PlaceOf(object? record) => record switch
    {
        GAICommand command => MissionShape.Of(command).FirstOrDefault(shape => shape.Length > 0)?[0],
        GAIBuildingConstr site => new(site.X, site.Y),
        _ => null,
    };
}

/// <summary>For the few kinds that show nothing of themselves.</summary>
public sealed class GAICommandPlainComponent : GAICommandAbstractComponent
{
    /// <summary>
    /// The inherited name would be this component's own type, the same for each such command.
    /// </summary>
    public override string CommandName => Command.GetType().Name;

    public override string ContentFmt => "";
}
