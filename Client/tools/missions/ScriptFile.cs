using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace com.stonecrow.vyr.tools.missions;

/// <summary>
/// A mission's script and the file that it stands in. Every change is written at once and touches nothing else of the file.
/// Whoever works on the file meanwhile loses nothing: a change on top of his is refused, and the script read anew.
/// </summary>
public sealed class ScriptFile
{
    private const string Commands = "commands", Command = "command", Bases = "buildingsBases", Base = "buildingsBase", Buildings = "buildings", Building = "building";

    private readonly Dictionary<object, XElement> elements = new(ReferenceEqualityComparer.Instance);
    private XDocument document = null!;
    private string text = "";

    public ScriptFile(string path)
    {
        Path = path;
        Read();
    }

    public string Path { get; }

    public GAI Script { get; private set; } = null!;

    /// <summary>Writes what has been changed in a command or an entry of a plan.</summary>
    public bool Update(params ReadOnlySpan<object> entries)
    {
        if (!IsCurrent())
            return false;
        foreach (var entry in entries)
            ScenarioXml.Write(elements[entry], entry);
        Save();
        return true;
    }

    /// <summary>Puts a command behind another one, or first.</summary>
    public bool Add(GAICommand command, GAICommand? behind) =>
        Add(Script.Commands, command, behind, ListOf(document.Root!, Commands), ScenarioXml.Create(Command, command, typeof(GAICommand)));

    public bool Add(GAIBuildingsBase plan)
    {
        plan.Buildings ??= [];
        return Add(Script.Buildings, plan, Script.Buildings.LastOrDefault(), ListOf(document.Root!, Bases), ScenarioXml.Create(Base, plan, typeof(GAIBuildingsBase)));
    }

    public bool Add(GAIBuildingsBase plan, GAIBuilding entry, GAIBuilding? behind) =>
        Add(plan.Buildings, entry, behind, ListOf(elements[plan], Buildings), ScenarioXml.Create(Building, entry, typeof(GAIBuilding)));

    public bool Remove(GAICommand command) => Remove(Script.Commands, command);

    public bool Remove(GAIBuildingsBase plan) => Remove(Script.Buildings, plan);

    /// <summary>With what else has changed in the plan by that: the rest of it may have new numbers.</summary>
    public bool Remove(GAIBuildingsBase plan, params ReadOnlySpan<GAIBuilding> entries)
    {
        if (!IsCurrent())
            return false;
        foreach (var entry in entries)
            Drop(plan.Buildings, entry);
        foreach (var entry in plan.Buildings)
            ScenarioXml.Write(elements[entry], entry);
        Save();
        return true;
    }

    /// <summary>Swaps a command with its neighbour.</summary>
    public bool Move(GAICommand command, int by)
    {
        var index = Script.Commands.IndexOf(command);
        if (index + by < 0 || index + by >= Script.Commands.Count)
            return true;
        if (!IsCurrent())
            return false;
        var element = elements[command];
        var list = element.Parent!;
        Drop(Script.Commands, command);
        var behind = Script.Commands.ElementAtOrDefault(index + by - 1);
        Script.Commands.Insert(index + by, command);
        ScenarioXml.Insert(list, element, behind == null ? null : elements[behind]);
        elements[command] = element;
        Save();
        return true;
    }

    private bool Add<T>(List<T> entries, T entry, T? behind, XElement list, XElement element) where T : class
    {
        if (!IsCurrent())
            return false;
        var place = entries.IndexOf(behind!) + 1;
        ScenarioXml.Insert(list, element, place == 0 ? null : elements[entries[place - 1]]);
        elements[entry] = element;
        entries.Insert(place, entry);
        Save();
        return true;
    }

    private bool Remove<T>(List<T> entries, T entry) where T : class
    {
        if (!IsCurrent())
            return false;
        Drop(entries, entry);
        Save();
        return true;
    }

    private void Drop<T>(List<T> entries, T entry) where T : class
    {
        entries.Remove(entry);
        elements.Remove(entry, out var element);
        ScenarioXml.Remove(element!);
    }

    private bool IsCurrent()
    {
        if (File.ReadAllText(Path) == text)
            return true;
        Read();
        return false;
    }

    private void Read()
    {
        text = File.ReadAllText(Path);
        Script = ScenarioXml.ParseScript(text);
        // This reader, unlike others, leaves line ends as they are.
        document = XDocument.Load(new XmlTextReader(new StringReader(text)), LoadOptions.PreserveWhitespace);
        elements.Clear();
        Join(Script.Commands, document.Root!.Element(Commands));
        Join(Script.Buildings, document.Root!.Element(Bases));
        foreach (var plan in Script.Buildings)
            Join(plan.Buildings, elements[plan].Element(Buildings));
    }

    private void Join<T>(List<T> entries, XElement? list) where T : class
    {
        foreach (var (entry, element) in entries.Zip(list?.Elements() ?? []))
            elements.Add(entry, element);
    }

    private static XElement ListOf(XElement parent, string name)
    {
        if (parent.Element(name) is { } found)
            return found;
        var added = new XElement(name);
        ScenarioXml.Insert(parent, added, null);
        return added;
    }

    /// <summary>Writes beside the file and moves that over it, so a failure on the way leaves the old one whole.</summary>
    internal static void Replace(string path, string text)
    {
        var beside = path + ".new";
        File.WriteAllText(beside, text);
        File.Move(beside, path, overwrite: true);
    }

    private void Save()
    {
        var written = new StringBuilder();
        using (var writer = XmlWriter.Create(written, new XmlWriterSettings { OmitXmlDeclaration = true, NewLineHandling = NewLineHandling.None }))
            document.Save(writer);
        text = written.ToString();
        Replace(Path, text);
    }
}
