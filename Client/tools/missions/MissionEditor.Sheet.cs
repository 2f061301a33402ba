using System.Reflection;
using com.stonecrow.vyr.scenes.battle.map.gai.commands.ember;
using com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

namespace com.stonecrow.vyr.tools.missions;

// The values of the chosen entry at the right, and the menu of new ones.
public sealed partial class MissionEditor
{
    private static readonly HashSet<string> Ticks = ["enabled", "difficulty", "fractSwitch"];

    [FromTemplate] private UIScrollView sheet = null!, kinds = null!;
    [FromTemplate] private SceneObject valueRow = null!, tickRow = null!, kindHeading = null!, kindRow = null!, menu = null!;
    [FromTemplate] private UILabel kind = null!, moment = null!;

    public void OpenMenu() => menu.SetActive(!menu.ActiveSelf);

    private void ShowSheet()
    {
        var typed = sheet.SceneObject.GetComponentsInChildren<MissionField>().Where(field => field.IsTyped).Select(field => field.SceneObject.Name).FirstOrDefault();
        Empty(sheet);
        var component = chosen is GAICommand && view.Chosen != null ? view.Chosen.GetComponent<GAICommandAbstractComponent>() : null;
        kind.Text = component != null ? component.CommandName : chosen?.GetType().Name ?? "";
        moment.Text = chosen is GAICommand command ? DescribeMoment(command) : "";
        if (chosen == null)
            return;
        foreach (var (name, owner, property) in ValuesOf(chosen))
            AddValue(name, owner, property, isTyped: name == typed);
        if (component != null)
            AddTicks(component);
        sheet.GetComponent<UITable>()!.RepositionNext = true;
    }

    private static void Empty(UIScrollView list)
    {
        foreach (var row in list.GetComponent<UITable>()!.GetChildren().Where(row => row.SceneObject.ActiveSelf))
            SceneObject.DestroyNow(row.SceneObject);
    }

    /// <summary>Its own ones first, then those of its family. What is a record itself shows its values in its place.</summary>
    private static IEnumerable<(string Name, object Owner, PropertyInfo Property)> ValuesOf(object record) => ScenarioXml.AttributesOf(record.GetType())
        .Where(attribute => !Ticks.Contains(attribute.Name) && attribute.Property.Name != nameof(GAIBuildingsBase.Buildings))
        .OrderByDescending(attribute => attribute.Property.DeclaringType == record.GetType())
        .SelectMany(attribute => !ScenarioXml.IsRecord(attribute.Property.PropertyType) ? [(attribute.Name, record, attribute.Property)]
            : attribute.Property.GetValue(record) is { } inner ? ValuesOf(inner) : []);

    private void AddValue(string name, object owner, PropertyInfo property, bool isTyped)
    {
        var value = property.GetValue(owner);
        if (value is bool isOn)
        {
            AddTick(name, isOn, on => property.SetValue(owner, on));
            return;
        }
        var field = Add<MissionField>(sheet, valueRow);
        field.Show(name, ScenarioXml.FormatValue(value!), MeaningOf(owner, name), text => Write(name, owner, property, text));
        if (isTyped)
            field.Type();
    }

    /// <summary>Behind the first halt a section begins when something leads there.</summary>
    private string DescribeMoment(GAICommand command)
    {
        var running = Script.Commands.Where(Settings.Runs).ToList();
        var halt = running.FindIndex(other => other.Delay < 0);
        var place = running.IndexOf(command);
        return place < 0 ? "Doesn't run here" : halt >= 0 && place > halt ? "" : $"Runs at tick {GAIEditorHelper.CalculateTickOfExecution(running, command)}";
    }

    private void AddTicks(GAICommandAbstractComponent entry)
    {
        AddTick("Enabled", entry.CommandEnabled, on => entry.CommandEnabled = on);
        AddTick("Not on Normal", entry.CommandDifficultyNormal, on => entry.CommandDifficultyNormal = on);
        AddTick("Not on Hard", entry.CommandDifficultyHard, on => entry.CommandDifficultyHard = on);
        AddTick("Not on Heroic", entry.CommandDifficultyHeroic, on => entry.CommandDifficultyHeroic = on);
        AddTick("Not for the Confederation", entry.CommandFractConf, on => entry.CommandFractConf = on);
        AddTick("Not for the Resistance", entry.CommandFractRes, on => entry.CommandFractRes = on);
        AddTick("Not for the newcomers", entry.CommandFractNew, on => entry.CommandFractNew = on);
    }

    private void AddTick(string text, bool isOn, Action<bool> change) => Add<MissionTick>(sheet, tickRow).Show(text, isOn, on =>
    {
        var record = chosen!;
        change(on);
        Finish(file.Update(record), record);
    });

    private static T Add<T>(UIScrollView list, SceneObject template) where T : SceneComponent
    {
        var added = LoomTools.AddChild(list.SceneObject, template)!;
        added.SetActive(true);
        return added.GetComponent<T>()!;
    }

    private void Write(string name, object owner, PropertyInfo property, string text)
    {
        var record = chosen!;
        try
        {
            property.SetValue(owner, ScenarioXml.ParseValue(name, property.PropertyType, text));
        }
        catch (ContentException wrong)
        {
            Refuse(wrong.Message);
            return;
        }
        Finish(file.Update(record), record);
    }

    /// <summary>What the number in a field stands for.</summary>
    private static string MeaningOf(object record, string name) => (record, name) switch
    {
        (GAICommandQuest quest, "mission") => GAIEditorHelper.GetQuestMissionName(quest.Mission),
        (GAICommandQuest quest, "obligatory") => GAIEditorHelper.GetQuestObligatoryName(quest.Obligatory),
        (GAICommandRoute route, "type") => GAIEditorHelper.GetRouteTypeEng(route.Type),
        (GAICommandTroopDrop drop, "units") => NamesOf(drop.SideId, drop.Units),
        (GAICommandTroopCute drop, "units") => NamesOf(drop.SideId, drop.Units),
        (GAICommandArmySet army, "units") => NamesOf(army.SideId, army.Units),
        _ => "",
    };

    private static string NamesOf(int side, GAIUnitSet[]? units) =>
        string.Join(", ", (units ?? []).Select(set => GAIEditorHelper.GetUnitPrototypeName(side, set.Type, out var name) ? name : GAIEditorHelper.UnknownName));

    private void BuildMenu()
    {
        AddGroup("Building plan", [("Base", AddBase), ("Construction", () => AddToPlan(new GAIBuildingConstr { Angle = 270 })), ("Upgrade", () => AddToPlan(new GAIBuildingUpgrade { Level = 1 }))]);
        foreach (var group in Components.Select(pair => (Command: pair.Key, Component: pair.Value, Entry: (GAICommandAttribute)Attribute.GetCustomAttribute(pair.Value, typeof(GAICommandAttribute))!))
            .GroupBy(kind => kind.Entry.MenuItemName))
            AddGroup(group.Key, group.OrderBy(kind => kind.Entry.MenuPriority).Select(kind => (NameOf(kind.Component), (Action)(() => AddCommand(kind.Command)))));
    }

    private static string NameOf(Type component) => ((GAICommandAbstractComponent)Activator.CreateInstance(component)!).CommandName;

    private void AddGroup(string heading, IEnumerable<(string Name, Action Add)> entries)
    {
        var title = LoomTools.AddChild(kinds.SceneObject, kindHeading)!;
        title.SetActive(true);
        title.GetComponent<UILabel>()!.Text = heading;
        foreach (var (name, add) in entries)
        {
            var row = LoomTools.AddChild(kinds.SceneObject, kindRow)!;
            row.SetActive(true);
            row.Name = name;
            row.GetComponentInChildren<UILabel>()!.Text = name;
            row.GetComponent<UIButton>()!.Clicked = () =>
            {
                menu.SetActive(false);
                add();
            };
        }
    }

    /// <summary>Behind the chosen command, in the middle of the view.</summary>
    private void AddCommand(Type type)
    {
        var command = (GAICommand)Activator.CreateInstance(type)!;
        var component = Represent(command, SceneObject);
        component.InitiateDefault(BattleMap3DUtils.CellUnderPoint(rig.Position));
        SceneObject.DestroyNow(component.SceneObject);
        Finish(file.Add(command, chosen as GAICommand ?? Script.Commands.LastOrDefault()), command);
    }

    private void AddBase()
    {
        var plan = new GAIBuildingsBase();
        Finish(file.Add(plan), plan);
    }

    /// <summary>An upgrade is of the chosen building.</summary>
    private void AddToPlan(GAIBuilding entry)
    {
        var plan = Script.Buildings.Find(plan => plan == chosen || plan.Buildings.Contains((chosen as GAIBuilding)!)) ?? Script.Buildings.FirstOrDefault();
        if (plan == null || (entry is GAIBuildingUpgrade && chosen is not GAIBuilding))
        {
            mistake.Text = "Choose the base first, for an upgrade its building.";
            return;
        }
        var middle = BattleMap3DUtils.CellUnderPoint(rig.Position);
        if (entry is GAIBuildingConstr site)
            (site.X, site.Y, site.Id) = (middle.x, middle.y, plan.Buildings.Select(other => other.Id + 1).DefaultIfEmpty().Max());
        else
            (entry.Id, entry.Tick) = (((GAIBuilding)chosen!).Id, ((GAIBuilding)chosen!).Tick);
        var behind = plan.Buildings.FindLastIndex(other => GAIEditorContext.BuildingComparer.Compare(entry, other) >= 0);
        Finish(file.Add(plan, entry, behind < 0 ? null : plan.Buildings[behind]), entry);
    }
}
