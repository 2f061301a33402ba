/*
 * Edits a copy of a mission in the editor and checks the result in three ways: by the texts on
 * screen, by reading the file, and by a battle built from it. Write, Overwrite and AddNew drive
 * the editor's sheet and menu. The steps build on each other, because list entries are found by
 * their full text, which holds the count, level and place that earlier edits gave them.
 */
using System.IO;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.entities.gai.gaicomm;
using com.stonecrow.vyr.scenes.battle.map;
using com.stonecrow.vyr.tools.missions;

namespace Walks;

/// <summary>A designer moves a building and adds troops, and the battle has both.</summary>
internal sealed class MissionEditorWalk : Walk
{
    private const int Mission = 2, Riflemen = 30;

    protected override void Play()
    {
        // The editor works on the copy, so the content's own file stays as it was for the
        // comparison of lines. Its path is known only once the callback has run in the started
        // game.
        string copy = Path.Combine(DataFolder, "copy.xml"), original = "";
        StartGame(() =>
        {
            var mission = MapBundles.Content.Missions[Mission];
            original = Path.Combine(Folders.Content, "missions", mission.Gai + ".xml");
            File.Copy(original, copy);
            MissionEditor.Open(mission, copy, 0);
        });
        WaitForText("copy.xml");
        Picture("mission");

        ClickText("T: 0, Lev: 0, Loc: (84;42, 270°), Name: Headquarters");
        Write("x", "87");
        WaitForText("T: 0, Lev: 0, Loc: (87;42, 270°), Name: Headquarters");
        Picture("moved");
        // A value that is no number must not reach the building: the battle below still finds it
        // at Y 42.
        Write("y", "far");
        WaitForText("\"far\"");

        // The sign shows whether the group is open. It is folded here and opened again further
        // down, before the barracks is clicked.
        ClickText("- Base 0: 10");
        WaitForText("+ Base 0: 10");
        ClickText("Building Set");
        AddNew("Troop Drop Set");
        Click("entryRow/drawn");
        Write("x", "84");
        // The click into the next field ends this one, too.
        Overwrite("y", "30");
        Write("sideId", "2");
        Write("units", $"{Riflemen},4");
        WaitForText("Militia");
        Picture("troops");
        ExpectEqual(1, Sight.Named("entryRow/drawn").Count(mark => mark.ActiveInHierarchy && !mark.GetComponent<UIToggle>()!.Value), "the marks that are still switched off");

        string[] before = File.ReadAllLines(original), after = File.ReadAllLines(copy);
        // Except compares whole lines as a set, so a changed line counts once, like a new one, and
        // a line that was only moved doesn't count.
        ExpectEqual(3, after.Except(before).Count(), "the lines of the building, the troop and its units");
        var battle = MapBundles.Content.CreateBattle(new BattleSetup
        {
            Map = MapBundles.Content.Missions[Mission].Map.File, Mission = copy[..^".xml".Length], Seats = [new(1, 0), new(2, 1)],
        });
        battle.init();
        BattleAct.process(battle);
        BattleAct.process(battle);
        Expect(battle.Sides[2].Buildings.Any(building => building is { X: 87, Y: 42 }), "the headquarters stands three cells farther");
        // The units field "30,4" must yield four units. They needn't stand exactly on (84;30):
        // less than 4 cells away on both axes will do, and empty places in Units are skipped.
        ExpectEqual(4, battle.Sides[2].Units.Count(unit => unit != null && Math.Abs(unit.X - 84) < 4 && Math.Abs(unit.Y - 30) < 4), "the new riflemen");

        // A change from outside while the editor is open: the next Write must be turned down with
        // a message, and the appended line must still end the file.
        File.AppendAllText(copy, "<!-- in a text editor -->");
        Write("x", "50");
        WaitForText("The file has changed meanwhile");
        Expect(File.ReadAllText(copy).EndsWith("<!-- in a text editor -->"), "nothing of it is lost");

        ClickText("+ Base 0: 10");
        ClickText("T: 0, Lev: 0, Loc: (80;37, 270°), Name: Barracks");
        AddNew("Upgrade");
        WaitForText("T: 0, Lev: 1, Loc: (80;37, 270°), Name: Barracks");
        Picture("upgrade");
        ClickText("T: 0, Lev: 0, Loc: (80;37, 270°), Name: Barracks");
        ClickText("Delete");
        WaitForText("- Base 0: 9");
        // Ten buildings less one leave nine, whose ids must run from 0 to 8 without a gap.
        ExpectEqual("0 1 2 3 4 5 6 7 8", string.Join(' ', ScenarioXml.ReadScript(copy).Buildings[0].Buildings.Select(entry => entry.Id)), "the numbers of what is left");
        AddNew("UI Switcher Set");
        ClickText("buttonBuild");
        Picture("switches");
        ClickText("Close");
        Expect(ScenarioXml.ReadScript(copy).Commands is [.., GAICommandUISwitcher { UISwitcher.ButtonBuild: false }], "the mission hides that button");
    }

    private void AddNew(string kind)
    {
        ClickText("New");
        // Turns the wheel over the menu until the entry's height lies within 60 to 600, reading it
        // anew after each turn. At 640 it turns by 1, at 20 by -1. A kind that isn't there makes
        // First throw.
        for (float y; (y = Sight.PlaceOf(Sight.Named("kinds/" + kind).First()).Y) < 60 || y > 600;)
            Wheel(Sight.PlaceOf(Find("menu")), y < 60 ? -1 : 1);
        Click("kinds/" + kind);
    }

    private void Write(string field, string value)
    {
        Overwrite(field, value);
        Key(KeyCode.Enter);
    }

    /// <summary>In place of what the field says.</summary>
    private void Overwrite(string field, string value)
    {
        Click($"sheet/{field}/value");
        // Cutting takes out the old value, so that the new one isn't added to it. Control must be
        // up again before the typing starts.
        Host.KeyDown(KeyCode.Control);
        Key(KeyCode.X);
        Host.KeyUp(KeyCode.Control);
        Type(value);
    }
}
