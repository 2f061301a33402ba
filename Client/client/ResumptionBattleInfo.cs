/*
 * Holds what is needed to resume a battle and turns it into a form for the XML serializer and
 * back. The constructor of ResumptionBattleInfoXml takes the values from the record, and ToInfo
 * builds a new record from them. Most values go over as they are, while the description and the
 * identifier are serialized to bytes and carried as Base64 text, each with its own pair of helper
 * calls, which must stay matched.
 */
using System.Xml.Serialization;

namespace com.stonecrow.vyr.client.utils;

/// <summary>All that is needed to come back into a battle after the program was closed.</summary>
/// <param name="StartTime">Milliseconds of the server's clock.</param>
/// <param name="IsFastResumptionEnabled">The battle's connection keeps all entities in one memory.</param>
public record ResumptionBattleInfo(
    IReadOnlyCollection<int> ZippedMessages,
    string Ip,
    int Port,
    int BattleId,
    BattleMissionDescription Description,
    string BattleSessionId,
    PlayerIdentifier Identifier,
    long StartTime,
    bool IsFastResumptionEnabled,
    int AttemptsCount,
    ResourcesManifest? RemoteManifest)
{
    /// <summary>
    /// Takes the place of the record's init-only property, so that the time can be set later. The
    /// initializer is needed: without it the constructor's value would be lost and the time would
    /// be 0.
    /// </summary>
    public long StartTime { get; set; } = StartTime;
}

/// <summary>The record as XML.</summary>
[XmlRoot("rbi")]
public class ResumptionBattleInfoXml
{
    private const int BufferCapacity = 1024;
    private const int BufferMaxCapacity = int.MaxValue;

    /// <summary>
    /// The XML serializer needs this, as the other constructor takes an argument.
    /// </summary>
    public ResumptionBattleInfoXml()
    {
    }

    public ResumptionBattleInfoXml(ResumptionBattleInfo info)
    {
        ZippedMessages = [.. info.ZippedMessages];
        Ip = info.Ip;
        Port = info.Port;
        BattleId = info.BattleId;
        Description = ToBase64(SerializationHelpers.SerializeEntity(info.Description, BufferCapacity, BufferMaxCapacity));
        BattleSessionId = info.BattleSessionId;
        Identifier = ToBase64(SerializationHelpers.SerializeObject(info.Identifier, BufferCapacity, BufferMaxCapacity));
        StartTime = info.StartTime;
        IsFastResumptionEnabled = info.IsFastResumptionEnabled;
        AttemptsCount = info.AttemptsCount;
        RemoteManifest = info.RemoteManifest;
    }

    [XmlArray("zm"), XmlArrayItem("t")]
    public List<int>? ZippedMessages { get; set; }

    [XmlElement("ip")]
    public string? Ip { get; set; }

    [XmlElement("port")]
    public int Port { get; set; }

    [XmlElement("bid")]
    public int BattleId { get; set; }

    [XmlElement("descr")]
    public string? Description { get; set; }

    [XmlElement("bsid")]
    public string? BattleSessionId { get; set; }

    [XmlElement("idtf")]
    public string? Identifier { get; set; }

    [XmlElement("st")]
    public long StartTime { get; set; }

    [XmlElement("fre")]
    public bool IsFastResumptionEnabled { get; set; }

    [XmlElement("ac")]
    public int AttemptsCount { get; set; }

    [XmlElement("rm")]
    public ResourcesManifest? RemoteManifest { get; set; }

    /// <summary>
    /// Description and Identifier must be there, since decoding a null text throws; a missing list
    /// of messages becomes an empty one.
    /// </summary>
    public ResumptionBattleInfo ToInfo() => new(
        ZippedMessages ?? [],
        Ip!,
        Port,
        BattleId,
        SerializationHelpers.DeserializeEntity<BattleMissionDescription>(FromBase64(Description!)),
        BattleSessionId!,
        SerializationHelpers.DeserializeObject<PlayerIdentifier>(FromBase64(Identifier!)),
        StartTime,
        IsFastResumptionEnabled,
        AttemptsCount,
        RemoteManifest);

    /// <summary>
    /// Only the first Length bytes are encoded, so spare room at the end of the array doesn't get
    /// into the text.
    /// </summary>
    private static string ToBase64(IClientByteBuffer buffer) => Convert.ToBase64String(buffer.GetBuffer(), 0, buffer.Length);

    private static ClientByteBuffer FromBase64(string text)
    {
        var bytes = Convert.FromBase64String(text);
        return new ClientByteBuffer(bytes, bytes.Length);
    }
}
