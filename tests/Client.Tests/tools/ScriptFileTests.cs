/*
 * Checks that editing a mission script through ScriptFile changes only the text of the entries
 * concerned. Each test works on a temporary copy, never on the mission itself, and compares the
 * file's text or bytes before and after. The last test builds its own script instead, with one
 * entry of each concrete command type, which Fill and ValueOf set up by reflection.
 */
using System.IO;
using System.Reflection;
using System.Xml.Linq;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.entities.gai;
using com.stonecrow.vyr.entities.gai.gaicomm;
using com.stonecrow.vyr.scenes.battle.map.gai;
using com.stonecrow.vyr.tools.missions;

namespace Client.Tests.tools;

public sealed class ScriptFileTests : IDisposable
{
    private readonly string copy = Path.GetTempFileName();

    public void Dispose() => File.Delete(copy);

    [Fact]
    public void WhatNobodyChangedStaysByteForByte()
    {
        // Files ending in .tree.xml hold exported behaviour trees, not scripts, so they are left
        // out.
        foreach (var file in Directory.GetFiles(Path.Combine(BattleContent.FindFolder(), "missions"), "*.xml").Where(file => !file.EndsWith(".tree.xml")))
        {
            var original = Open(file);
            var script = new ScriptFile(copy);

            // Commands, building plans and the buildings inside the plans are all handed over as
            // if changed, so each is written again and has to come out as the same bytes.
            Assert.True(script.Update([.. script.Script.Commands, .. script.Script.Buildings, .. script.Script.Buildings.SelectMany(plan => plan.Buildings)]));

            Assert.Equal(original, File.ReadAllBytes(copy));
        }
    }

    [Theory]
    [InlineData("\n")]
    [InlineData("\r\n")]
    public void AChangeTouchesItsOwnLineOnly(string lineEnd)
    {
        var original = Path.Combine(BattleContent.FindFolder(), "missions", "bridgehead.xml");
        File.WriteAllText(copy, File.ReadAllText(original).Replace("\n", lineEnd));
        var before = ReadLines();
        var script = new ScriptFile(copy);
        var moved = script.Script.Commands.OfType<GAICommandBuilding>().First();

        moved.X += 3;
        script.Update(moved);
        script.Add(new GAICommandTroopDrop { SideId = 2, X = 4, Units = [new GAIUnitSet { Type = 30, Count = 4 }] }, moved);
        // One step on and one step back restore the order, so only the new X and the added command
        // remain as differences.
        script.Move(moved, 1);
        script.Move(moved, -1);

        var after = ReadLines();
        // Except compares sets of lines and would miss a doubled or lost duplicate, hence the
        // check of the line count after it.
        Assert.Single(before.Except(after));
        Assert.Equal(before.Length + 1, after.Length);
        // The changed line is new as well, so the filter picks out the added one.
        Assert.Equal("""    <command xsi:type="GAICommandTroopDrop" sideId="2" x="4"><units><item type="30" count="4" /></units></command>""", Assert.Single(after.Except(before), line => line.Contains("TroopDrop")));

        script.Remove(script.Script.Commands[1]);
        Assert.Equal(before.Length, ReadLines().Length);

        string[] ReadLines() => File.ReadAllText(copy).Split(lineEnd);
    }

    [Fact]
    public void WhatSomebodyElseHasWrittenIsReadAndNotOverwritten()
    {
        Open(Path.Combine(BattleContent.FindFolder(), "missions", "bridgehead.xml"));
        var script = new ScriptFile(copy);
        // The file now differs from what the script has read, as if another program had saved it.
        File.AppendAllText(copy, "<!-- mine -->");
        var theirs = File.ReadAllText(copy);

        // The first call refuses, leaves the file alone and takes in the foreign text. The second
        // therefore succeeds and keeps the comment. It asks for Commands[0] again, because reading
        // may have replaced the entries.
        Assert.False(script.Remove(script.Script.Commands[0]));

        Assert.Equal(theirs, File.ReadAllText(copy));
        Assert.True(script.Remove(script.Script.Commands[0]));
        Assert.EndsWith("<!-- mine -->", File.ReadAllText(copy));
    }

    /// <summary>Every kind of entry, with every value set, is the same after it was written and read.</summary>
    [Fact]
    public void EveryKindIsWrittenAsItIsRead()
    {
        File.WriteAllText(copy, """<gai xmlns:xsi="http://www.w3.org/2001/XMLSchema-instance"><commands /></gai>""");
        var script = new ScriptFile(copy);
        var kinds = GAIHelper.GetGAIExtraTypes().Where(kind => !kind.IsAbstract && kind.IsSubclassOf(typeof(GAICommand))).ToList();
        foreach (var kind in kinds)
            script.Add((GAICommand)Fill(kind), null);

        var read = new ScriptFile(copy).Script.Commands;

        Assert.Equal(kinds.Count, read.Count);
        // Comparing the XML of both covers nested records and arrays, for which equality of the
        // objects themselves need not be defined.
        foreach (var (written, again) in script.Script.Commands.Zip(read))
            Assert.Equal(ScenarioXml.Create("c", written, typeof(GAICommand)).ToString(), ScenarioXml.Create("c", again, typeof(GAICommand)).ToString());
        // Shows that the values really arrived; two entries that had both stayed empty would pass
        // the comparison above.
        Assert.All(read, command => Assert.Equal(7, command.Delay));
    }

    /// <summary>
    /// Puts the mission into the working copy and returns the bytes of the source, to compare the
    /// copy with later.
    /// </summary>
    private byte[] Open(string file)
    {
        File.Copy(file, copy, overwrite: true);
        return File.ReadAllBytes(file);
    }

    /// <summary>
    /// Sets each writable public property, going down into nested records through ValueOf. The type
    /// needs a parameterless constructor, and a record that holds its own type directly would
    /// recurse without end.
    /// </summary>
    private static object Fill(Type type)
    {
        var record = Activator.CreateInstance(type)!;
        foreach (var property in type.GetProperties(BindingFlags.Public | BindingFlags.Instance).Where(property => property.CanWrite))
            property.SetValue(record, ValueOf(property.PropertyType));
        return record;
    }

    /// <summary>
    /// Strings get a "&lt;", which XML has to escape, numbers get 7, and arrays get two elements,
    /// so that lists with more than one item are covered. Generic types, nullable ones among them,
    /// stay null.
    /// </summary>
    private static object? ValueOf(Type type)
    {
        if (type == typeof(string))
            return "a<b";
        if (type == typeof(bool))
            return true;
        if (type.IsPrimitive)
            return Convert.ChangeType(7, type);
        if (!type.IsArray)
            return type.IsGenericType ? null : Fill(type);
        var list = Array.CreateInstance(type.GetElementType()!, 2);
        for (var i = 0; i < 2; i++)
            list.SetValue(ValueOf(type.GetElementType()!), i);
        return list;
    }
}
