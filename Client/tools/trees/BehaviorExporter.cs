/*
 * Turns an outline into a BehaviorTree and that into XML. Both exports first fill the static map
 * from node names to types, then CreateNewTree builds the nodes from the root down, with a tree of
 * its own for every reference, and the result is serialized. The map and the id counter are shared
 * by all calls, so exports must run one after another. Whoever calls CreateNewTree directly must
 * call GenerateTypeMapping before it, or the node kinds aren't found.
 */
using System.Xml.Linq;
using com.stonecrow.vyr.tools.missions;

namespace com.stonecrow.vyr.tools.trees;

/// <summary>Makes the trees that battles run from outlines.</summary>
public static class BehaviorExporter
{
    private const string TreeName = "tree", SubTreeKind = nameof(SubTree);

    /// <summary>
    /// Keyed by the bare type name, as an outline writes it; of two types with one name the later
    /// wins.
    /// </summary>
    private static readonly Dictionary<string, Type> typeMapping = [];

    private static int nextId = 1;

    /// <summary>Writes the file only when the whole tree is made.</summary>
    public static void Export(TreeOutline asset, string path)
    {
        // Starting again at 1 gives an unchanged outline the same ids in each export. Referenced
        // trees draw on the same counter, so no id comes twice in one file.
        nextId = 1;
        GenerateTypeMapping();
        SerializeToFile(CreateNewTree(asset), path);
    }

    /// <summary>Its nodes go on with the numbers of the last export.</summary>
    public static string ExportString(TreeOutline asset)
    {
        GenerateTypeMapping();
        return SerializeToString(CreateNewTree(asset));
    }

    public static void GenerateTypeMapping()
    {
        typeMapping.Clear();
        foreach (var type in GetBehaviorTreeExtraTypes())
            typeMapping[type.Name] = type;
    }

    /// <summary>
    /// Abstract types are left out because Build has to create an instance of what it finds.
    /// </summary>
    public static IEnumerable<Type> GetBehaviorTreeExtraTypes() => typeof(BaseNode).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BaseNode)) && !type.IsAbstract);

    public static BehaviorTree CreateNewTree(TreeOutline asset) => CreateNewTree(asset, []);

    public static List<SharedVariable> GetSharedVariables(TreeOutline asset)
    {
        if (asset.Variables is not { } line)
            return [];
        // A bare word counts as "0" and so becomes a number: "variables pause loud=true" gives
        // pause as SharedInt 0 and loud as SharedBool true. Bare words come first in the list,
        // whatever their order in the line.
        var named = line.Words.Select(name => (Name: name, Value: "0")).Concat(line.Fields.Select(field => (Name: field.Key, field.Value)));
        return [.. named.Select(variable => CreateVariable(line, variable.Name, variable.Value))];
    }

    public static int GetNextId() => nextId++;

    public static string SerializeToString(BehaviorTree tree)
    {
        var root = ScenarioXml.Create(TreeName, tree, typeof(BehaviorTree));
        // Declares the xsi prefix once at the root, so that attributes below can use it.
        root.SetAttributeValue(XNamespace.Xmlns + "xsi", "http://www.w3.org/2001/XMLSchema-instance");
        return root + "\n";
    }

    public static void SerializeToFile(BehaviorTree tree, string path) => ScriptFile.Replace(path, SerializeToString(tree));

    /// <param name="above">The outlines that refer to this one, from the first on.</param>
    private static BehaviorTree CreateNewTree(TreeOutline asset, List<string> above)
    {
        var name = Path.GetFileName(asset.Path);
        // The list holds only the outlines now being built, from the first down to this one. If
        // a.tree refers to b.tree and that to a.tree, it fails with "a.tree > b.tree > a.tree"
        // instead of recursing without end.
        if (above.Contains(name))
            throw new ContentException(name, "", $"it refers to itself: {string.Join(" > ", above)} > {name}");
        above.Add(name);
        var tree = new BehaviorTree { SubTrees = [], Variables = GetSharedVariables(asset) };
        tree.Root = Build(asset, asset.Root, tree, above);
        // Taken off again so that two references side by side may name the same outline.
        above.Remove(name);
        return tree;
    }

    private static BaseNode Build(TreeOutline asset, OutlineTask task, BehaviorTree tree, List<string> above)
    {
        // Comes before the type lookup, since a reference needs a whole tree built and not just a
        // node.
        if (task.Kind == SubTreeKind)
            return BuildReference(asset, task, tree, above);
        var node = (BaseNode)Activator.CreateInstance(GetTargetType(task))!;
        // Set before the children are built, so a parent draws its id ahead of them.
        SetProperty(task, node);
        if (node is ParentNode parent)
            parent.Children = [.. task.Children.Select(child => Build(asset, child, tree, above))];
        else if (task.Children.Count > 0)
            throw task.Children[0].Fail($"{task.Kind} has nothing below it");
        return node;
    }

    /// <summary>Each reference has a tree of its own.</summary>
    private static SubTree BuildReference(TreeOutline asset, OutlineTask task, BehaviorTree tree, List<string> above)
    {
        var sub = CreateNewTree(asset.Follow(task), above);
        sub.SubTr = true;
        foreach (var (name, value) in task.Fields)
        {
            // The reference's fields replace variables of the finished tree at the same index. The
            // new value alone decides the type: a variable declared as 0 and given "true" here
            // becomes a SharedBool. An unknown name only gives a warning.
            var index = sub.Variables.FindIndex(variable => variable.Name == name);
            if (index < 0)
                SCDebug.Warning($"{task.Words[0]} has no variable {name}");
            else
                sub.Variables[index] = CreateVariable(task, name, value);
        }
        // Added first, so the index is Count - 1; the first reference gets 0. Trees nested deeper
        // are in the list of sub, not in this one.
        tree.SubTrees.Add(sub);
        return new SubTree { SubTreeIdx = tree.SubTrees.Count - 1 };
    }

    private static Type GetTargetType(OutlineTask task) => typeMapping.GetValueOrDefault(task.Kind) ?? throw task.Fail(task.Kind + " not found!");

    /// <summary>Every variable field gets a variable, or the battle couldn't bind it.</summary>
    private static void SetProperty(OutlineTask task, BaseNode node)
    {
        // A copy, because names are struck out as they are used and the outline must keep its own.
        // What is left at the end is unknown to the node, so "Wait waitTik=3" fails if Wait has
        // only waitTick.
        var said = new Dictionary<string, string>(task.Fields);
        foreach (var (name, property) in ScenarioXml.AttributesOf(node.GetType()).Where(attribute => attribute.Property.Name != nameof(ParentNode.Children)))
        {
            var isSaid = said.Remove(name, out var text);
            if (property.Name == nameof(BaseNode.Id))
                node.Id = GetNextId();
            else if (property.PropertyType.IsSubclassOf(typeof(SharedVariable)))
                property.SetValue(node, CloneSharedVariable(task, property.PropertyType, text));
            else if (isSaid)
                property.SetValue(node, Parse(task, name, property.PropertyType, text!));
        }
        if (said.Keys.Concat(task.Words).FirstOrDefault() is { } unknown)
            throw task.Fail($"{task.Kind} has no \"{unknown}\"");
    }

    private static SharedVariable CloneSharedVariable(OutlineTask task, Type type, string? text)
    {
        var variable = (SharedVariable)Activator.CreateInstance(type)!;
        if (text is ['$' or '@', .. var name])
            (variable.Name, variable.Shared, variable.Dynamic) = (name, true, text[0] == '@');
        else if (text != null)
            SetValue(task, variable, text);
        return variable;
    }

    private static SharedVariable CreateVariable(OutlineTask task, string name, string value)
    {
        // The order matters, as anything would pass for a string: "3" becomes SharedInt, "true"
        // SharedBool, "1.5" SharedString. A whole number too large for an int becomes a string
        // too.
        SharedVariable variable = int.TryParse(value, out _) ? new SharedInt() : bool.TryParse(value, out _) ? new SharedBool() : new SharedString();
        (variable.Name, variable.Shared) = (name, true);
        SetValue(task, variable, value);
        return variable;
    }

    private static void SetValue(OutlineTask task, SharedVariable variable, string text)
    {
        var property = variable.GetType().GetProperty(nameof(SharedInt.Value))!;
        property.SetValue(variable, Parse(task, "value", property.PropertyType, text));
    }

    private static object Parse(OutlineTask task, string name, Type type, string text)
    {
        try
        {
            return ScenarioXml.ParseValue(name, type, text);
        }
        catch (ContentException wrong)
        {
            // Thrown anew through the task so that the message names the outline's file and line.
            throw task.Fail(wrong.Message);
        }
    }
}
