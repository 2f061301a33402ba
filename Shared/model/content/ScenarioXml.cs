/*
 * Turns XML into the objects of mission scripts and behaviour trees by reflection. The public
 * methods lead to Read, which checks the root element; ReadRecord then fills a new object and
 * calls itself through ReadElement for nested records and lists. The names in a file are matched
 * to properties by a map that is built once for each type and shared under a lock. Faults in the
 * content come out as ContentException, with a line where one is known. The writing half of the
 * class uses the same map, conversions and defaults, so a change to them alters both directions.
 */
using System.Collections;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using com.stonecrow.vyr.entities.bt;
using com.stonecrow.vyr.entities.gai;

namespace com.stonecrow.vyr.content;

/// <summary>
/// Reads mission scripts and behaviour trees. Attributes fill simple properties, elements records and lists; what is left
/// out keeps the value of a new record. The instance attribute "type" names the class where a base class is declared.
/// </summary>
public static partial class ScenarioXml
{
    /// <summary>
    /// Differs from a plain "type" attribute, which has no namespace and fills a property like
    /// others do.
    /// </summary>
    private static readonly XName TypeAttribute = XNamespace.Get("http://www.w3.org/2001/XMLSchema-instance") + "type";
    /// <summary>
    /// Filled by PropertiesOf under a lock on this dictionary. The inner maps aren't changed after
    /// they are added, so callers read them without the lock.
    /// </summary>
    private static readonly Dictionary<Type, Dictionary<string, PropertyInfo>> Properties = [];

    /// <summary>The names of properties that aren't simply written with a small letter.</summary>
    private static readonly Dictionary<string, string> OtherNames = new()
    {
        ["BaseFrom"] = "base_from",
        ["BaseTo"] = "base_to",
        ["BoostId"] = "boost_id",
        ["BuUn"] = "bu_un",
        ["IdFrom"] = "id_from",
        ["IdTo"] = "id_to",
        ["KillBonus"] = "kill_bonus",
        ["PanelQuickSelectionUnits"] = "panelQuickSelUnits",
        ["SideTo"] = "side_to",
        ["UIEvents"] = "uiEvents",
        ["UISwitcher"] = "uiSwitcher",
        ["Value"] = "val",
    };

    /// <summary>
    /// Keyed by the short class name, which several namespaces may share. An unknown name gives an
    /// empty sequence rather than an exception, and ReadRecord relies on that for its own message.
    /// </summary>
    private static readonly ILookup<string, Type> Classes = typeof(GAI).Assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && type.Namespace?.StartsWith("com.stonecrow.vyr.entities") == true)
        .ToLookup(type => type.Name);

    /// <summary>The mission script of a file, with its lists present.</summary>
    /// <exception cref="ContentException">It isn't one.</exception>
    public static GAI ReadScript(string path) => (GAI)ReadFile(path, "gai", typeof(GAI));

    /// <summary>The mission script that a server sends as text.</summary>
    /// <exception cref="ContentException">It isn't one.</exception>
    public static GAI ParseScript(string text) => (GAI)Read("gai", text, "gai", typeof(GAI));

    /// <summary>The behaviour tree of a file, ready to be given to one side.</summary>
    public static BehaviorTree ReadTree(string path) => (BehaviorTree)ReadFile(path, "tree", typeof(BehaviorTree));

    private static object ReadFile(string path, string rootName, Type type)
    {
        var file = Path.GetFileName(path);
        try
        {
            return Read(file, File.ReadAllText(path), rootName, type);
        }
        catch (IOException fault)
        {
            throw new ContentException(file, "", fault.Message);
        }
    }

    private static object Read(string file, string text, string rootName, Type type)
    {
        try
        {
            // Without SetLineInfo the elements carry no line numbers, and Fail could name only the
            // file.
            var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root;
            if (root?.Name != rootName)
                throw new ContentException(file, "", $"expected the root element \"{rootName}\", found \"{root?.Name}\"");
            return ReadRecord(file, root, type);
        }
        catch (XmlException fault)
        {
            throw new ContentException(file, $"line {fault.LineNumber}", fault.Message);
        }
    }

    private static object ReadRecord(string file, XElement source, Type declared)
    {
        var type = declared;
        if (source.Attribute(TypeAttribute) is { } named)
        {
            // Only a class that fits the declared one is taken, so a name from another family
            // fails here and not later in SetValue.
            type = Classes[named.Value].FirstOrDefault(declared.IsAssignableFrom)
                ?? throw Fail(file, source, $"there is no {declared.Name} \"{named.Value}\"");
        }

        // Classes holds no abstract types, so this happens only where the element doesn't name a
        // class and the declared one is abstract.
        if (type.IsAbstract)
            throw Fail(file, source, $"expected the attribute xsi:type with the class of this {declared.Name}");

        var record = Activator.CreateInstance(type);
        foreach (var attribute in source.Attributes())
        {
            if (attribute.IsNamespaceDeclaration || attribute.Name == TypeAttribute)
                continue;
            // An unknown name is an error rather than being skipped, so a misspelt attribute can't
            // silently leave a default in place.
            var property = Find(file, source, type, attribute.Name.LocalName, true);
            property.SetValue(record, ReadValue(file, source, property.PropertyType, attribute.Value));
        }

        foreach (var element in source.Elements())
        {
            // Passes the child element, so that the message gives the child's line and not its
            // parent's.
            var property = Find(file, element, type, element.Name.LocalName, false);
            property.SetValue(record, ReadElement(file, element, property.PropertyType));
        }

        // Comes after the attributes and elements, so that only lists still null are filled.
        Complete(record);
        return record;
    }

    private static object ReadElement(string file, XElement source, Type type)
    {
        if (IsRecord(type))
            return ReadRecord(file, source, type);
        // Anything that isn't a record is an array or a generic collection with its item type as
        // first argument. The names of the item elements aren't checked.
        var element = type.IsArray ? type.GetElementType() : type.GetGenericArguments()[0];
        var items = source.Elements()
            .Select(item => IsSimple(element) ? ReadValue(file, item, element, item.Value) : ReadRecord(file, item, element))
            .ToArray();
        // The items come as object[], which can't be assigned to a property such as int[]. Copying
        // them into an array of the element type unboxes them.
        var array = Array.CreateInstance(element, items.Length);
        items.CopyTo(array, 0);
        // The collection needs a constructor that accepts the items. The variable is declared as
        // Array, so it is passed as one argument; an object[] would be spread over the parameters.
        return type.IsArray ? array : Activator.CreateInstance(type, array);
    }

    private static object ReadValue(string file, XElement source, Type type, string text)
    {
        try
        {
            // XmlConvert doesn't depend on the culture of the machine, so "1.5" reads the same
            // everywhere. Text out of range fails like malformed text: "300" for an SByte
            // overflows and is reported as no SByte. An unsupported property type is a mistake in
            // the program, so its exception passes through unchanged.
            return Type.GetTypeCode(type) switch
            {
                TypeCode.String => text,
                TypeCode.Boolean => XmlConvert.ToBoolean(text),
                TypeCode.SByte => XmlConvert.ToSByte(text),
                TypeCode.Int16 => XmlConvert.ToInt16(text),
                TypeCode.Int32 => XmlConvert.ToInt32(text),
                TypeCode.Single => XmlConvert.ToSingle(text),
                _ => throw new NotSupportedException($"Scripts hold no values of the type {type.Name}"),
            };
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            throw Fail(file, source, $"\"{text}\" is no {type.Name}");
        }
    }

    /// <summary>
    /// Replaces missing lists with empty ones, so that users of these records needn't test for
    /// null. Write completes its comparison record in the same way; otherwise an empty list would
    /// differ from the default and be written as an empty element.
    /// </summary>
    private static void Complete(object record)
    {
        switch (record)
        {
            case GAI script:
                script.Buildings ??= [];
                script.Commands ??= [];
                break;
            case GAIBuildingsBase plan:
                plan.Buildings ??= [];
                break;
            case ParentNode parent:
                parent.Children ??= [];
                break;
            case BehaviorTree tree:
                tree.Variables ??= [];
                tree.SubTrees ??= [];
                break;
        }
    }

    /// <summary>
    /// The kind has to match as well as the name: a list given as an attribute, or a number given
    /// as an element, is refused.
    /// </summary>
    private static PropertyInfo Find(string file, XElement source, Type type, string name, bool simple) =>
        PropertiesOf(type).TryGetValue(name, out var property) && IsSimple(property.PropertyType) == simple
            ? property
            : throw Fail(file, source, $"{type.Name} has no {(simple ? "attribute" : "element")} \"{name}\"");

    /// <summary>By the names that they have in a file.</summary>
    private static Dictionary<string, PropertyInfo> PropertiesOf(Type type)
    {
        lock (Properties)
        {
            if (!Properties.TryGetValue(type, out var known))
            {
                // ToDictionary throws if two properties of a type get the same name in files, so a
                // new entry in OtherNames must not collide with another property.
                known = RecordBinder.PropertiesOf(type).Values.ToDictionary(property => NameOf(type, property.Name));
                Properties.Add(type, known);
            }

            return known;
        }
    }

    /// <summary>
    /// "TypeId" becomes "typeId", while "KillBonus" is looked up and becomes "kill_bonus". The
    /// special case holds for GAI alone; the Buildings of other types stay "buildings".
    /// </summary>
    private static string NameOf(Type type, string property) =>
        type == typeof(GAI) && property == nameof(GAI.Buildings)
            ? "buildingsBases"
            : OtherNames.GetValueOrDefault(property) ?? char.ToLowerInvariant(property[0]) + property[1..];

    /// <summary>Has values of its own, as neither simple ones nor lists have.</summary>
    public static bool IsRecord(Type type) => !IsSimple(type) && !typeof(IEnumerable).IsAssignableFrom(type);

    /// <summary>
    /// A string is also IEnumerable, so this has to be tested before a type is treated as a list.
    /// </summary>
    private static bool IsSimple(Type type) => type.IsPrimitive || type == typeof(string);

    /// <summary>
    /// Elements built in memory, as ParseValue does, have no line, and the place stays empty.
    /// </summary>
    private static ContentException Fail(string file, XElement source, string expected) =>
        new(file, source is IXmlLineInfo info && info.HasLineInfo() ? $"line {info.LineNumber}" : "", expected);
}
