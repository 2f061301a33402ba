/*
 * Runs behaviour tree outlines through the exporter and checks the XML, either against a stored
 * file or by reading it back as a tree. Write puts outlines into a temporary folder that belongs
 * to one test, Export turns one of them into XML there, and Dispose deletes the folder.
 */
using System.IO;
using com.stonecrow.vyr.content;
using com.stonecrow.vyr.tools.trees;

namespace Client.Tests.tools;

public sealed class BehaviorExporterTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheComputerPlayersTreeIsThatOfItsOutline()
    {
        var outline = Path.Combine(BattleContent.FindFolder(), "missions", "bot.tree");
        var made = Path.Combine(folder, "made.xml");

        BehaviorExporter.Export(TreeOutline.Read(outline), made);

        // The XML stored beside the outline has to equal a fresh export, so whoever changes
        // bot.tree or the exporter's format must also write bot.tree.xml anew.
        Assert.Equal(File.ReadAllText(outline + ".xml"), File.ReadAllText(made));
    }

    [Fact]
    public void EachReferenceGetsATreeWithItsOwnVariables()
    {
        Write("guard", "variables radius", "Wait waitTick=$radius");
        Write("main", "Sequence", "  SubTree guard radius=5", "  SubTree guard");

        var tree = Export("main");

        // The first reference sets radius to 5 and the second sets nothing, which gives 0, so a
        // value does not leak from one reference to the next.
        Assert.Equal([5, 0], tree.SubTrees.Select(sub => ((com.stonecrow.vyr.entities.bt.variable.SharedInt)sub.Variables[0]).Value));
    }

    [Theory]
    [InlineData("main.tree, line 2: Nap not found!", "Sequence", "  Nap")]
    [InlineData("main.tree, line 1: Wait has no \"waitTicks\"", "Wait waitTicks=3")]
    [InlineData("main.tree, line 2: Wait has nothing below it", "Wait", "  Wait")]
    [InlineData("main.tree: it refers to itself: main.tree > main.tree", "SubTree main")]
    public void AMistakeIsNamedAndTheOldTreeStays(string expected, params string[] lines)
    {
        // Content from before the export shows that a failed one leaves the target as it was.
        File.WriteAllText(Path.Combine(folder, "main.xml"), "old");
        Write("main", lines);

        Assert.Equal(expected, Assert.Throws<ContentException>(() => Export("main")).Message);
        Assert.Equal("old", File.ReadAllText(Path.Combine(folder, "main.xml")));
    }

    private void Write(string name, params string[] lines) => File.WriteAllLines(Path.Combine(folder, name + ".tree"), lines);

    private com.stonecrow.vyr.entities.bt.BehaviorTree Export(string name)
    {
        var xml = Path.Combine(folder, name + ".xml");
        BehaviorExporter.Export(TreeOutline.Read(Path.Combine(folder, name + ".tree")), xml);
        return ScenarioXml.ReadTree(xml);
    }
}
