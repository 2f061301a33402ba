using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.content;

/// <summary>
/// Reads mission scripts and behaviour trees. An attribute or element fills the property of its name, whatever the
/// case and underscores; the instance attribute "type" names the class where a base class is declared.
/// </summary>
public static class ScenarioXml
{
    private static readonly XName TypeAttribute = XNamespace.Get("http://www.w3.org/2001/XMLSchema-instance") + "type";
    private static readonly Dictionary<Type, Dictionary<string, PropertyInfo>> Properties = [];

    private static readonly Dictionary<string, string> OtherNames = new()
    {
        ["buildingsbases"] = "buildings",
        ["val"] = "value",
    };

    private static readonly ILookup<string, Type> Classes = typeof(GAI).Assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && type.Namespace?.StartsWith("com.stonecrow.vyr.entities") == true)
        .ToLookup(type => type.Name);

    /// <summary>The mission script of a file, with its lists present.</summary>
    public static GAI ReadScript(string path)
    {
        var script = (GAI)Read(path, "gai", typeof(GAI));
        script.Buildings ??= [];
        script.Commands ??= [];
        return script;
    }

    /// <summary>The behaviour tree of a file, ready to be given to one side.</summary>
    public static BehaviorTree ReadTree(string path) => (BehaviorTree)Read(path, "tree", typeof(BehaviorTree));

    private static object Read(string path, string rootName, Type type)
    {
        var file = Path.GetFileName(path);
        try
        {
            var root = XDocument.Load(path, LoadOptions.SetLineInfo).Root;
            if (root?.Name != rootName)
                throw new ContentException(file, "", $"expected the root element \"{rootName}\", found \"{root?.Name}\"");
            return ReadRecord(file, root, type);
        }
        catch (XmlException fault)
        {
            throw new ContentException(file, $"line {fault.LineNumber}", fault.Message);
        }
        catch (IOException fault)
        {
            throw new ContentException(file, "", fault.Message);
        }
    }

    private static object ReadRecord(string file, XElement source, Type declared)
    {
        var type = declared;
        if (source.Attribute(TypeAttribute) is { } named)
        {
            type = Classes[named.Value].FirstOrDefault(declared.IsAssignableFrom)
                ?? throw Fail(file, source, $"there is no {declared.Name} \"{named.Value}\"");
        }

        if (type.IsAbstract)
            throw Fail(file, source, $"expected the attribute xsi:type with the class of this {declared.Name}");

        var record = Activator.CreateInstance(type);
        foreach (var attribute in source.Attributes())
        {
            if (attribute.IsNamespaceDeclaration || attribute.Name == TypeAttribute)
                continue;
            var property = Find(file, source, type, attribute.Name.LocalName);
            property.SetValue(record, ReadValue(file, source, property, attribute.Value));
        }

        foreach (var element in source.Elements())
        {
            var property = Find(file, element, type, element.Name.LocalName);
            property.SetValue(record, ReadElement(file, element, property.PropertyType));
        }

        Complete(record);
        return record;
    }

    private static object ReadElement(string file, XElement source, Type type)
    {
        if (!typeof(IEnumerable).IsAssignableFrom(type))
            return ReadRecord(file, source, type);
        var element = type.IsArray ? type.GetElementType() : type.GetGenericArguments()[0];
        var items = source.Elements().Select(item => ReadRecord(file, item, element)).ToArray();
        var array = Array.CreateInstance(element, items.Length);
        items.CopyTo(array, 0);
        return type.IsArray ? array : Activator.CreateInstance(type, array);
    }

    private static object ReadValue(string file, XElement source, PropertyInfo property, string text)
    {
        var type = property.PropertyType;
        if (type == typeof(string))
            return text;
        if (type == typeof(bool) && bool.TryParse(text, out var truth))
            return truth;
        if (type.IsPrimitive && type != typeof(bool))
        {
            try
            {
                return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            }
            catch (Exception fault) when (fault is FormatException or OverflowException)
            {
            }
        }

        throw Fail(file, source, $"\"{text}\" is no value for {property.Name}");
    }

    private static void Complete(object record)
    {
        if (record is ParentNode parent)
            parent.Children ??= [];
        if (record is BehaviorTree tree)
        {
            tree.Variables ??= [];
            tree.SubTrees ??= [];
        }
    }

    private static PropertyInfo Find(string file, XElement source, Type type, string name)
    {
        lock (Properties)
        {
            if (!Properties.TryGetValue(type, out var known))
            {
                known = RecordBinder.PropertiesOf(type).Values.ToDictionary(property => Plain(property.Name));
                Properties.Add(type, known);
            }

            var plain = Plain(name);
            return known.GetValueOrDefault(plain)
                ?? known.GetValueOrDefault(OtherNames.GetValueOrDefault(plain, plain))
                ?? throw Fail(file, source, $"{type.Name} has nothing named \"{name}\"");
        }
    }

    private static string Plain(string name) => name.Replace("_", "").ToLowerInvariant();

    private static ContentException Fail(string file, XElement source, string expected) =>
        new(file, $"line {((IXmlLineInfo)source).LineNumber}", expected);
}
