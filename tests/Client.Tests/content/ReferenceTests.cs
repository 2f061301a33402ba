/*
 * Walks units, buildings, missions, record files and sounds, and checks that the texts, templates,
 * clips, icons and script marks they name exist. Each sets the owner and hands every record to a
 * follower; the followers end in Require, which notes a missing thing under that owner instead of
 * throwing. The one test asserts only after all walks that nothing was noted. Whoever calls
 * Require must have set the owner first, or the message blames the previous record.
 */
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using com.stonecrow;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;
using com.stonecrow.vyr.scenes.battle.entities;
using com.stonecrow.vyr.scenes.battle.gui.tutorial;
using com.stonecrow.vyr.sounds;
using Engine;
using Path = System.IO.Path;

namespace Client.Tests.content;

/// <summary>Loads all content and follows every name in it. All that lead nowhere are told at once.</summary>
[Collection("engine")]
public sealed class ReferenceTests : IDisposable
{
    /// <summary>
    /// Properties of script commands that hold text numbers. They are looked up by reflection, so
    /// renaming one in a command silently ends its check.
    /// </summary>
    private static readonly string[] TextProperties = ["StringId", "HeaderId", "Header", "Title", "Hint", "NameId"];

    /// <summary>
    /// Properties of script commands that hold a markup to jump to, looked up in the same way.
    /// </summary>
    private static readonly string[] JumpProperties = ["Gomarkup", "Gofail", "Gotomark", "GotoTimeoutMark", "JumpSide1", "JumpSide2"];

    private readonly EngineHost host;
    /// <summary>
    /// Initializers run before the constructor's body, so the content is loaded before the engine
    /// starts.
    /// </summary>
    private readonly BattleContent content = BattleContent.Load(BattleContent.FindFolder());
    private readonly JsonNode voices;
    /// <summary>
    /// A set, so that a name missing twice for one owner is told once, and sorted, so that the
    /// report has a steady order.
    /// </summary>
    private readonly SortedSet<string> dangling = [];
    /// <summary>
    /// The record or file being followed, as Require puts it before its message.
    /// </summary>
    private string owner = "";

    public ReferenceTests()
    {
        System.Reflection.Assembly.Load("Client");
        host = EngineHost.Headless();
        voices = JsonNode.Parse(File.ReadAllText(Path.Combine(Folders.Content, "configjson", "evosoundevent.json")))!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void No_name_leads_nowhere()
    {
        // The anchors are gathered once, as finding them goes through the battle templates and all
        // missions share the result.
        var (types, anchors) = (content.Types, FindAnchors());
        Each(types.Units.Values, "unit", Follow);
        Each(types.Buildings.Values, "building", Follow);
        Each(types.Weapons.Values, "weapon", weapon => Text(weapon.Name));
        Each(types.Fires.Values, "fire", Follow);
        Each(types.Mines.Values, "mine", Follow);
        Each(types.Boosts.Values, "boost", boost => TextsIn(boost.Name + boost.Description));
        Each(content.MapDescriptions.Values, "map", map => TextsIn(map.Name));
        Each(content.Persons.Values, "person", person => Template(person.Prefab));
        // A mission without a script has nothing to follow and could not be checked by starting
        // it.
        Each(content.Missions.Values.Where(mission => mission.Gai != null), "mission", mission => Follow(mission, anchors));
        FollowRecordFiles();
        FollowSounds();

        Assert.True(dangling.Count == 0, string.Join("\n", dangling));
        // Loading templates may also log errors without throwing, and these fail the test too.
        Assert.Empty(host.ErrorLines);
    }

    /// <summary>
    /// A command lacks most of these properties; the missing ones give null, which OfType drops.
    /// Zero and below count as unset: a StringId of 3600 beside a HeaderId of 0 yields 3600 alone.
    /// </summary>
    private static IEnumerable<int> NumbersOf(GAICommand command, string[] properties) =>
        properties.Select(name => command.GetType().GetProperty(name)?.GetValue(command)).OfType<int>().Where(number => number > 0);

    /// <summary>The clips without which a unit would stand stiff while it does what its record allows.</summary>
    private static IEnumerable<string> ClipsOf(UnitType unit)
    {
        if (unit.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE)
            return [];
        // The first state is the usual one and the second, if there is one, the special one. For
        // fighters and bombers a second state does not call for special clips.
        var (usual, special) =
            (unit.States[0], unit.Type is UnitType.UNIT_TYPE_FIGHTER or UnitType.UNIT_TYPE_BOMBER ? null : unit.States.ElementAtOrDefault(1));
        (bool IsNeeded, string[] Names)[] clips =
        [
            (true, ["idle1", "move", "dieExplosion1"]),
            (usual.Weapons is { Count: > 0 }, ["shoot1"]),
            (usual.JumpDist > 0, ["jumpUp", "jumpDown"]),
            (unit.Type == UnitType.UNIT_TYPE_MINE_LAYER, ["mineLay"]),
            (special != null, ["specialTo", "specialIdle1", "specialFrom"]),
            (special?.Weapons is { Count: > 0 }, [$"specialShoot{usual.Weapons?.Count + 1 ?? 1}"]),
        ];
        // Special shots are numbered on from the usual weapons: two of those ask for
        // "specialShoot3", and none or no list for "specialShoot1".
        return clips.Where(clip => clip.IsNeeded).SelectMany(clip => clip.Names);
    }

    /// <summary>Templates name their sounds by the members of these lists, and refuse other words.</summary>
    private static IEnumerable<(string Id, string[] Categories)> NamedSounds()
    {
        // GetNestedTypes goes only one level deep, so the lists inside BattleUnits are added on
        // their own; BattleUnits itself falls out below, where only enums are kept.
        Type[] lists =
            [.. typeof(AudioFile).GetNestedTypes(), .. typeof(AudioFile.BattleUnits).GetNestedTypes(),
                typeof(GUIPlaySoundItem), typeof(AudioGroups.SoundGroups)];
        return lists.Where(list => list.IsEnum).SelectMany(list => Enum.GetNames(list).Where(id => id != "None").Select(id => (id, CategoriesOf(list))));
    }

    /// <summary>
    /// The recipe categories allowed for a list's sounds. The last case tells unit lists from the
    /// rest by the type they are nested in, so a new list outside BattleUnits counts as interface
    /// or event unless it gets a case here.
    /// </summary>
    private static string[] CategoriesOf(Type list) => list.Name switch
    {
        nameof(AudioFile.MainMusic) or nameof(AudioFile.BattleMusic) => ["CatMusic"],
        nameof(AudioFile.MainEvent) or nameof(AudioFile.BattleEvent) => ["CatEvent"],
        nameof(AudioFile.BattleVoice) => ["CatVoice"],
        nameof(AudioFile.BattleBuildings) => ["CatBuilding"],
        nameof(AudioGroups.SoundGroups) => ["CatShot", "CatBlast", "CatBuilding", "CatEvent"],
        _ => list.DeclaringType == typeof(AudioFile.BattleUnits) ? ["CatUnit"] : ["CatInterface", "CatEvent"],
    };

    /// <summary>The names that widgets bear; the cards of a list bear one for every record.</summary>
    private HashSet<string> FindAnchors()
    {
        int[] ids = [.. content.Types.Units.Keys, .. content.Types.Buildings.Keys, .. content.Types.Boosts.Keys];
        // Every pattern is filled with every id: "card_{0}" and 12 would give "card_12". A pattern
        // without a placeholder gives the same name each time, which the set keeps once.
        return
        [
            .. from name in Templates.Names
               where host.TemplateSystem.FindSource(name) is { Kind: "view" or "part" } source && source.File.StartsWith("templates/battle/")
               from widget in Templates.Find(name)!.GetComponentsInChildren<GUIBattleTutorialWidget>(true)
               from pattern in widget.Names
               from id in ids
               select string.Format(pattern, id),
        ];
    }

    /// <summary>
    /// Sets the owner before each record is followed, so the followers need not pass it along.
    /// </summary>
    private void Each<T>(IEnumerable<T> records, string kind, Action<T> follow) where T : Entity
    {
        foreach (var record in records)
        {
            owner = $"{kind} {record.Id}";
            follow(record);
        }
    }

    private void Follow(UnitType unit)
    {
        Text(unit.Name, unit.Description);
        Model(unit.ModelName, ClipsOf(unit));
        // A unit that no level of any building trains could not be had in the game, so it counts
        // as dangling.
        Require(content.Types.Buildings.Values.SelectMany(building => building.Levels)
            .Any(level => level.Barracks?.Contains(unit) == true), "building that trains it");
        // The selection voice may come from VoiceLines or from the entry of the unit's group in
        // the voice file; either is enough, and missiles need neither.
        Require(unit.Type == UnitType.UNIT_TYPE_NUCLEAR_MISSILE || VoiceLines.Selected(unit) != null
            || voices[unit.Group.ToString()]?[BattleVoicesProxy.ItemSelect] != null, $"ItemSelect for {unit.Group} in evosoundevent.json");
    }

    private void Follow(BuildingType building)
    {
        Text(building.Name, building.Description);
        // Walls are excused from the clips that other buildings must have.
        Model(building.ModelName, building.Type == BuildingType.BU_TYPE_WALL ? [] : ["build", "idle", "destroy"]);
        // A required level may belong to any building, but only to one of the same faction.
        var levels = content.Types.Buildings.Values.Where(other => other.Fraction == building.Fraction).SelectMany(other => other.Levels);
        // Takes the numbers that stand before a star: "101*2" requires level 101, and the 2 is not
        // looked up. A building without Contrib requires nothing.
        foreach (var needed in building.Levels.SelectMany(level => Regex.Matches(level.Contrib ?? "", @"\d+(?=\*)")))
            Require(levels.Any(level => level.Id == int.Parse(needed.Value)), $"level {needed} in its faction");
    }

    /// <summary>
    /// A fire need not have all of these effects, so empty names are passed over.
    /// </summary>
    private void Follow(FireType fire) => TemplatesUnlessEmpty(
        fire.PrefShootStart, fire.PrefFire, fire.PrefBullet, fire.PrefFunnel, fire.PrefBoomAir, fire.PrefBoomBuilding, fire.PrefBoomGround,
        fire.PrefBoomInfantry, fire.PrefBoomShip, fire.PrefBoomVehicle, fire.PrefBoomWater);

    private void Follow(MineType mine)
    {
        Text(mine.Name, mine.Description);
        TemplatesUnlessEmpty(mine.Prefab, mine.PrefPlacing, mine.PrefBoom, mine.PrefFunnel);
    }

    /// <summary>The kinds of units and buildings that a script names are checked by the battle itself.</summary>
    private void Follow(MissionDescription mission, HashSet<string> anchors)
    {
        // Start has already noted why the battle could not begin, and without it there are no
        // commands to follow.
        if (Start(mission) is not { } battle)
            return;
        var commands = battle.Gai.Commands;
        var objectives = commands.OfType<GAICommandObjectiveAdd>().ToList();
        foreach (var command in commands)
        {
            Text([.. NumbersOf(command, TextProperties)]);
            // Flag jumps keep their targets in a list of sides, which is added to the plain
            // properties. The filter for numbers above zero does not apply to the sides, so a
            // markup of 0 there must exist as well.
            foreach (int markup in NumbersOf(command, JumpProperties).Concat((command as GAICommandFlagJump)?.Sides.Select(side => side.Markup) ?? []))
                Require(battle.Info.MarkupPos.ContainsKey(markup), $"markup {markup}");
            // Two kinds of command name a widget; a command of another kind, or one without a
            // name, gives null and is skipped.
            if (((command as GAICommandMarkWidget)?.WidgetName ?? (command as GAICommandDarkenWidget)?.WidgetName) is { } anchor)
                Require(anchors.Contains(anchor), $"widget with the anchor {anchor}");
            // Only in dialogs of type 0 is the face looked up among the persons.
            if (command is GAICommandDialog { Type: 0 } dialog)
                Require(content.Persons.ContainsKey(dialog.Face), $"person {dialog.Face}");
            // The objective may be added anywhere in the script, even after this command, since
            // the list was gathered beforehand.
            if (command is GAICommandObjectiveChange change)
                Require(objectives.Exists(objective => objective.Id == change.Id), $"objective {change.Id}");
        }

        // Pairs each secondary objective's id with its text mark, in script order. The mission's
        // list must match in number, order and text: if its second entry is "{#3600}", the second
        // such objective needs id 2 and text 3600.
        var aims = objectives.Where(objective => objective.Type == BattleObjective.OBJECTIVE_TYPE_SECONDARY).Select(aim => (aim.Id, $"{{#{aim.StringId}}}"));
        Require(aims.SequenceEqual(mission.AimStr.Select((text, index) => (index + 1, text))), "list of side objectives like that of its script");
    }

    /// <summary>
    /// Creates and initializes the mission's battle from its own faction's seat. Faults of content
    /// or script are noted and give null, so that other missions are still followed; any other
    /// exception ends the test.
    /// </summary>
    private Battle? Start(MissionDescription mission)
    {
        try
        {
            var battle = content.CreateBattle(BattleSetup.Of(mission, BattleSeat.Of(mission, mission.Fraction.Id), seed: 1));
            battle.init();
            return battle;
        }
        catch (Exception fault) when (fault is ContentException or StoneCrowGAIException)
        {
            dangling.Add(fault.Message);
            return null;
        }
    }

    /// <summary>Whatever stands in any record as a text's number or as an icon.</summary>
    private void FollowRecordFiles()
    {
        foreach (string path in new[] { "battle", "missions", "profile" }.SelectMany(folder =>
            Directory.GetFiles(Path.Combine(Folders.Content, folder), "*.json")))
        {
            // The text is searched as a whole, so a finding can name the file but not the record.
            owner = Path.GetFileName(path);
            string text = File.ReadAllText(path);
            TextsIn(text);
            // The pattern needs exactly one space after the colon, and an empty icon does not
            // match. In ranks.json the value lacks its faction prefix: "r1" would need both
            // "f1_r1" and "f2_r1".
            foreach (Match icon in Regex.Matches(text, "(?<=\"Icon\": \")[^\"]+"))
                foreach (string prefix in owner == "ranks.json" ? ["f1_", "f2_"] : new[] { "" })
                    Icon(prefix + icon.Value);
        }
    }

    /// <summary>
    /// Wide patterns match nearly any name, so a match alone proves little: the recipe must be of the sound's category, a loop
    /// must loop, and a pattern that no name reaches is misspelt or hidden by an earlier one.
    /// </summary>
    private void FollowSounds()
    {
        owner = "sounds.txt";
        // Keeps the order of the recipes and their patterns, because the first match below wins.
        var patterns = new SoundBook(Folders.Content).Recipes.SelectMany(recipe => recipe.Patterns.Select(text => (Text: text, Recipe: recipe))).ToList();
        var unreached = patterns.Select(pattern => pattern.Text).ToList();
        foreach (var (id, categories) in NamedSounds())
        {
            // Without a match both parts are null; then the category check fails and the sound is
            // reported.
            var (pattern, recipe) = patterns.Find(pattern => SoundRecipe.Matches(pattern.Text, id));
            Require(categories.Contains(recipe?.Category), $"sound {id} in {string.Join(" or ", categories)}");
            Require(!id.EndsWith("Loop") || recipe?.Loop > 0, $"loop in {id}");
            // Only the winning pattern is struck off, so one that is hidden by an earlier match
            // stays in the list.
            unreached.Remove(pattern);
        }

        unreached.ForEach(pattern => Require(false, $"name that reaches {pattern}"));
    }

    /// <summary>
    /// Checks a model's icon, which bears the last part of its path, then its template, and then
    /// its clips.
    /// </summary>
    private void Model(string name, IEnumerable<string> clips)
    {
        Icon(Path.GetFileName(name));
        // The missing template has been noted already; reporting each of its clips too would only
        // swell the list.
        if (!Template(name).IsAlive(out var model))
            return;
        foreach (string clip in clips)
            Require(model.GetComponent<ClipPlayer>().IsAlive(out var player) && player[clip] != null, $"clip {clip} in {name}");
    }

    private void TemplatesUnlessEmpty(params string?[] names)
    {
        foreach (string? name in names.Where(name => !string.IsNullOrEmpty(name)))
            Template(name!);
    }

    private SceneObject? Template(string name)
    {
        var template = Assets.Load<SceneObject>(name);
        Require(template != null, $"template {name}");
        // Each name that GeneratedIn gives for the template is reported as missing, even though
        // the template itself was found.
        foreach (string field in template == null ? [] : Templates.GeneratedIn(Path.GetFileName(name)))
            Require(false, $"{field} in {name}");
        return template;
    }

    /// <summary>
    /// An icon may be a drawn sprite or one made from a model; one of the two is enough.
    /// </summary>
    private void Icon(string name) =>
        Require(host.WidgetSystem.Sprites.Names.Contains(name) || ModelIcons.Atlas[name] != null, $"icon {name}");

    /// <summary>
    /// Finds text marks inside longer strings: "{#3600}" gives 3600, while numbers without the mark
    /// are ignored.
    /// </summary>
    private void TextsIn(string text) => Text([.. Regex.Matches(text, @"(?<=\{#)\d+").Select(id => int.Parse(id.Value))]);

    private void Text(params int[] ids)
    {
        foreach (int id in ids)
            Require(content.Texts.ContainsKey(id), $"text {id}");
    }

    /// <summary>
    /// Notes a lack and goes on, so that one run tells them all.
    /// </summary>
    private void Require(bool isThere, string what)
    {
        if (!isThere)
            dangling.Add($"{owner}: there is no {what}");
    }
}
