using System.Collections;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace com.stonecrow.vyr.content;

/// <remarks>
/// Writing changes only what a record says otherwise than its element, so all else stays as its author wrote it: comments,
/// blanks and the order of attributes.
/// </remarks>
public static partial class ScenarioXml
{
    private const string ItemName = "item";
    private const string Indent = "  ";

    private static readonly string[] FirstNames = ["type", "typeId", "count", "x", "y", "w", "h"];

    /// <summary>What a record may say, by the names of a file: first what all of its family say, then kinds and places.</summary>
    public static IEnumerable<(string Name, PropertyInfo Property)> AttributesOf(Type type) =>
        PropertiesOf(type).Select(pair => (pair.Key, pair.Value))
            .OrderBy(pair => DepthOf(pair.Value.DeclaringType)).ThenBy(pair => (uint)Array.IndexOf(FirstNames, pair.Key));

    /// <summary>The text of a value: lists have their records between semicolons, the values of each between commas.</summary>
    public static string FormatValue(object value) => value switch
    {
        null => "",
        IEnumerable list and not string => string.Join(';', list.Cast<object>().Select(FormatItem)),
        _ => TextOf(value),
    };

    /// <summary>Reads what <see cref="FormatValue"/> writes.</summary>
    /// <exception cref="ContentException">The text is no such value.</exception>
    public static object ParseValue(string name, Type type, string text)
    {
        var source = new XElement(name);
        if (IsSimple(type))
            return ReadValue(name, source, type, text);
        var element = type.IsArray ? type.GetElementType() : type.GetGenericArguments()[0];
        foreach (var item in text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            source.Add(IsSimple(element) ? new XElement(ItemName, item) : ParseItem(name, element, item));
        return ReadElement(name, source, type);
    }

    /// <summary>Writes a record into the element that it was read from, or that is new.</summary>
    public static void Write(XElement target, object record)
    {
        var type = record.GetType();
        var usual = Activator.CreateInstance(type);
        Complete(usual);
        foreach (var (name, property) in AttributesOf(type))
        {
            if (IsSimple(property.PropertyType))
                WriteAttribute(target, name, property.PropertyType, property.GetValue(record), property.GetValue(usual));
            else
                WriteElement(target, name, property.PropertyType, property.GetValue(record), property.GetValue(usual));
        }
    }

    /// <summary>A new element for a record where a class of that kind is declared.</summary>
    public static XElement Create(string name, object record, Type declared)
    {
        var created = new XElement(name);
        if (record.GetType() != declared)
            created.Add(new XAttribute(TypeAttribute, record.GetType().Name));
        Write(created, record);
        return created;
    }

    /// <summary>Puts an element behind another one, or first, with the blanks of its neighbour.</summary>
    public static void Insert(XElement parent, XElement added, XElement behind)
    {
        var neighbour = behind ?? parent.Elements().FirstOrDefault();
        if (neighbour == null)
        {
            var own = BlanksBefore(parent);
            parent.Add(own == "" ? [added] : new object[] { new XText(own + Indent), added, new XText(own) });
        }
        else if (behind != null)
        {
            behind.AddAfterSelf(BlanksOf(behind), added);
        }
        else
        {
            neighbour.AddBeforeSelf(added, BlanksOf(neighbour));
        }
    }

    /// <summary>Takes an element out, with the blanks before it but never a comment.</summary>
    public static void Remove(XElement element)
    {
        if (element.PreviousNode is XText blanks)
        {
            var line = FindLineEnd(blanks.Value);
            blanks.Value = line < 0 ? "" : blanks.Value[..line];
        }

        element.Remove();
    }

    private static void WriteAttribute(XElement target, string name, Type type, object value, object usual)
    {
        var said = target.Attribute(name);
        var stands = said == null ? usual : ReadValue("", target, type, said.Value);
        if (!Equals(stands, value))
            target.SetAttributeValue(name, Equals(value, usual) || value == null ? null : TextOf(value));
    }

    private static void WriteElement(XElement target, string name, Type type, object value, object usual)
    {
        var said = target.Element(name);
        if (IsSame(said == null ? usual : ReadElement("", said, type), value))
            return;
        if (value == null || IsSame(usual, value))
        {
            if (said != null)
                Remove(said);
            return;
        }

        var element = said ?? new XElement(name);
        if (value is IEnumerable list)
            WriteItems(element, type.IsArray ? type.GetElementType() : type.GetGenericArguments()[0], list.Cast<object>().ToList());
        else
            WriteRecord(element, value, type);
        if (said == null)
            Insert(target, element, target.Elements().LastOrDefault());
    }

    private static void WriteItems(XElement target, Type declared, List<object> items)
    {
        var said = target.Elements().ToList();
        foreach (var surplus in said.Skip(items.Count))
            Remove(surplus);
        for (var i = 0; i < items.Count; i++)
        {
            if (i >= said.Count)
                Insert(target, CreateItem(items[i], declared), target.Elements().LastOrDefault());
            else if (IsSimple(declared))
                said[i].Value = TextOf(items[i]);
            else
                WriteRecord(said[i], items[i], declared);
        }
    }

    private static XElement CreateItem(object item, Type declared) =>
        IsSimple(declared) ? new XElement(ItemName, TextOf(item)) : Create(ItemName, item, declared);

    /// <summary>One of another class has nothing in common with what stood there.</summary>
    private static void WriteRecord(XElement target, object record, Type declared)
    {
        var named = target.Attribute(TypeAttribute)?.Value ?? declared.Name;
        if (named != record.GetType().Name)
        {
            target.RemoveAll();
            if (record.GetType() != declared)
                target.Add(new XAttribute(TypeAttribute, record.GetType().Name));
        }

        Write(target, record);
    }

    private static bool IsSame(object a, object b)
    {
        if (a == null || b == null || a.GetType() != b.GetType() || IsSimple(a.GetType()))
            return Equals(a, b);
        if (a is IEnumerable first && b is IEnumerable second)
        {
            var (mine, others) = (first.Cast<object>().ToList(), second.Cast<object>().ToList());
            return mine.Count == others.Count && mine.Zip(others).All(pair => IsSame(pair.First, pair.Second));
        }

        return PropertiesOf(a.GetType()).Values.All(property => IsSame(property.GetValue(a), property.GetValue(b)));
    }

    private static string TextOf(object value) => value switch
    {
        bool flag => XmlConvert.ToString(flag),
        float number => XmlConvert.ToString(number),
        _ => value.ToString(),
    };

    private static string FormatItem(object item) => IsSimple(item.GetType())
        ? TextOf(item)
        : string.Join(',', ItemAttributes(item.GetType()).Select(attribute => TextOf(attribute.Property.GetValue(item))));

    private static XElement ParseItem(string name, Type type, string text)
    {
        var (attributes, values) = (ItemAttributes(type), text.Split(','));
        if (values.Length > attributes.Count)
            throw new ContentException(name, "", $"expected {string.Join(',', attributes.Select(attribute => attribute.Name))}, found \"{text}\"");
        return new XElement(ItemName, values.Zip(attributes, (value, attribute) => new XAttribute(attribute.Name, value.Trim())));
    }

    private static List<(string Name, PropertyInfo Property)> ItemAttributes(Type type) =>
        [.. AttributesOf(type).Where(attribute => IsSimple(attribute.Property.PropertyType))];

    /// <summary>Nothing at all where there are none: an element with a text, even an empty one, counts as a line.</summary>
    private static XText BlanksOf(XElement element) => BlanksBefore(element) is { Length: > 0 } blanks ? new XText(blanks) : null;

    private static string BlanksBefore(XElement element) =>
        element.PreviousNode is XText blanks && FindLineEnd(blanks.Value) is >= 0 and var line ? blanks.Value[line..] : "";

    /// <summary>The last one, of either kind.</summary>
    private static int FindLineEnd(string blanks) =>
        blanks.LastIndexOf('\n') is > 0 and var line && blanks[line - 1] == '\r' ? line - 1 : blanks.LastIndexOf('\n');

    private static int DepthOf(Type type) => type == null ? 0 : DepthOf(type.BaseType) + 1;
}
