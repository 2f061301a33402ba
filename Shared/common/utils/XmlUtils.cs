/*
 * Writes objects as XML with the caller's settings and reads them back, from strings or streams.
 * All four public methods check for null first and then take their serializer from
 * CreateXmlSerializer. Serializers with extra types are shared through a static cache, because the
 * runtime would otherwise generate new code for each one built.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Xml;
using System.Xml.Serialization;

namespace com.stonecrow.common.utils;

/// <summary>Turns records into XML and back.</summary>
public static class XmlUtils
{
    /// <summary>One line without declaration. Line breaks inside values survive.</summary>
    public static readonly XmlWriterSettings SettingsCompactly = new()
    {
        OmitXmlDeclaration = true,
        NewLineChars = "",
        NewLineHandling = NewLineHandling.Entitize,
    };

    /// <summary>
    /// Entitize writes carriage returns in text, and line breaks in attributes, as character
    /// entities, so a parser doesn't normalise them away.
    /// </summary>
    public static readonly XmlWriterSettings SettingsHumanReadable = new()
    {
        OmitXmlDeclaration = true,
        Indent = true,
        IndentChars = "\t",
        NewLineHandling = NewLineHandling.Entitize,
    };

    /// <summary>
    /// The single empty name keeps the usual xsi and xsd declarations off the root element.
    /// </summary>
    private static readonly XmlSerializerNamespaces noNamespaces = new([XmlQualifiedName.Empty]);

    // The runtime keeps only the mappers that know no further types.
    private static readonly ConcurrentDictionary<string, XmlSerializer> mappers = new();

    public static string SerializeToString<T>(T obj, XmlWriterSettings settings)
    {
        ThrowIfNull(obj);
        using var text = new StringWriter();
        using (var writer = XmlWriter.Create(text, settings))
            CreateXmlSerializer<T>(null).Serialize(writer, obj, noNamespaces);
        // Read after the inner using has closed the writer, since text still in its buffer would
        // be missing.
        return text.ToString();
    }

    public static void SerializeToStream<T>(T obj, Stream stream, XmlWriterSettings settings)
    {
        ThrowIfNull(obj);
        ArgumentNullException.ThrowIfNull(stream);
        // Disposing flushes the writer but leaves the stream open, unless the settings ask for
        // CloseOutput.
        using var writer = XmlWriter.Create(stream, settings);
        CreateXmlSerializer<T>(null).Serialize(writer, obj, noNamespaces);
    }

    /// <param name="extraTypes">Types that may stand where a field names only their base.</param>
    public static T DeserializeFromString<T>(string stringXml, Type[] extraTypes = null)
    {
        // Malformed XML fails later, in Deserialize, with an InvalidOperationException that wraps
        // the cause.
        ArgumentNullException.ThrowIfNull(stringXml);
        using var reader = XmlReader.Create(new StringReader(stringXml));
        return (T)CreateXmlSerializer<T>(extraTypes).Deserialize(reader);
    }

    public static T DeserializeFromStream<T>(Stream stream, Type[] extraTypes = null)
    {
        ArgumentNullException.ThrowIfNull(stream);
        using var reader = XmlReader.Create(stream);
        return (T)CreateXmlSerializer<T>(extraTypes).Deserialize(reader);
    }

    private static void ThrowIfNull(object obj) => ArgumentNullException.ThrowIfNull(obj);

    private static XmlSerializer CreateXmlSerializer<T>(Type[] extraTypes)
    {
        if (extraTypes == null || extraTypes.Length == 0)
            return new XmlSerializer(typeof(T));
        // The order of the types counts: the same types listed differently get a second
        // serializer.
        var key = typeof(T).FullName + "|" + string.Join('|', extraTypes.Select(type => type.FullName));
        // Two threads may both build one for a new key, but both receive the one that was stored.
        return mappers.GetOrAdd(key, _ => new XmlSerializer(typeof(T), extraTypes));
    }
}
