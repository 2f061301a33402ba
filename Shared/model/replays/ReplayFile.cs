/*
 * Writes a battle's record in the current form and reads it in all three. Write serializes the
 * replay, puts a header before it and packs it. Read takes the version, then the header, and hands
 * both to ReadCurrent or ReadOld. Lengths from the file pass through Limit and Take before they
 * size an array, and Stage wraps failures with the name of the step. All reads share the buffer's
 * position, so their order is the file's format.
 */
using com.stonecrow.serialization.serializers;
using System.IO;
using System.IO.Compression;
using com.stonecrow.common.logging;
using com.stonecrow.common.network;
using com.stonecrow.serialization;
using com.stonecrow.vyr.entities.battle;
using com.stonecrow.vyr.messages;
using static com.stonecrow.serialization.SimpleDeserializer;
using static com.stonecrow.serialization.SimpleSerializer;
using static com.stonecrow.vyr.scenes.battle.logicservice.AICommandLogConsts;

namespace com.stonecrow.vyr.scenes.battle.logicservice;

/// <summary>
/// A recorded battle: the battle before its first tick, and the orders of every tick that had any. Whatever is wrong with a
/// file ends in an <see cref="AICommandLoggerException"/>, and no length in it sizes a buffer unchecked.
/// </summary>
/// <param name="GaiContent">The mission's script; only the oldest files have it apart from the battle.</param>
public sealed partial record ReplayFile(BattleReplay Replay, int FileVersion, AICommandLogFlags Flags, int LogicVersion, string GaiContent = null)
{
    private const string HeaderFailed = "AICommandLogReader::Error while reading of header";

    private static SerializationLogger Logger => EmptySerializationLogger.instance;

    /// <summary>Whether readers take a file of that length.</summary>
    public static bool IsReadable(byte[] file) => file.Length - FileHeaderLength - HeaderLength <= BodyZippedLengthMax;

    /// <summary>The conversation in which a battle travels, in a file or on a connection.</summary>
    public static ThreadSafeSerializationManager CreateManager(bool isOrdinal) =>
        isOrdinal ? ThreadSafeSerializationManager.CreateOrdinal() : ThreadSafeSerializationManager.Create(CreatePartialContext());

    /// <summary>
    /// The body is serialized before the header, which has to state its unpacked length. New files
    /// are written as version 3 and zipped.
    /// </summary>
    public static byte[] Write(BattleReplay replay, int logicVersion, bool useOrdinalContext = true)
    {
        var manager = CreateManager(useOrdinalContext);
        var body = new ClientExpandableByteBuffer(BodyLengthDefault, BattleLengthMax);
        manager.SerializeMessage(replay, body, Logger);

        var head = new ClientExpandableByteBuffer(FileHeaderLength + HeaderLength, FileHeaderLength + HeaderLength);
        // The order and width of these writes must match ReadHeader, ReadLogicVersionFromHeader
        // and ReadCurrent.
        serializeShort(FileVersionCurrent, head);
        serializeShort(HeaderLength, head);
        // Readers skip this int.
        serializeInt(0, head);
        serializeInt(manager.Context.Version, head);
        serializeInt(ReleaseProtocol.PROTOCOL_VERSION, head);
        serializeInt(logicVersion, head);
        serializeShort((short)(AICommandLogFlags.Zipped | (useOrdinalContext ? AICommandLogFlags.UseOrdinalContext : 0)), head);
        serializeInt(body.Length, head);

        var file = new MemoryStream();
        file.Write(head.GetBuffer(), 0, head.Length);
        // The packer must be closed before ToArray, as it writes its last bytes only then. That
        // closes the memory stream too, but ToArray still works on a closed one.
        using (var packer = new DeflateStream(file, CompressionLevel.Optimal))
            packer.Write(body.GetBuffer(), 0, body.Length);
        return file.ToArray();
    }

    /// <summary>Reads from the buffer's position to its end.</summary>
    public static ReplayFile Read(IClientBuffer file)
    {
        var version = Stage(HeaderFailed, () => deserializeShort(file));
        // The header is read before the version is judged, so an unknown version is first taken to
        // have the length-prefixed form. If that fails, the error names the header and not the
        // version.
        var header = Stage(HeaderFailed, () => ReadHeader(file, version));
        if (version is < FileVersion1 or > FileVersion3)
            throw new AICommandLoggerException(
                version > FileVersion3 ? "AICommandLogReader::Version of the ai log file is too new" : "AICommandLogReader::Ivalid version of the ai log file",
                new ClientEventPairList { { CEParamNameI.Version, (int)version } });
        return Stage("AICommandLogReader::Error while reading of body", () =>
            version == FileVersion3 ? ReadCurrent(file, header) : ReadOld(file, header, version));
    }

    /// <summary>0 for the older forms, which don't name it.</summary>
    public static int ReadLogicVersion(IClientBuffer file) =>
        Stage(HeaderFailed, () => deserializeShort(file) == FileVersion3 ? ReadLogicVersionFromHeader(ReadHeader(file, FileVersion3)) : 0);

    private static SerializationContext CreatePartialContext() => new FilledSerializationContextFactory().partial(typeof(BattleSide).FullName);

    /// <summary>
    /// Version 1 has a bare header of fixed length. Later ones state their length, and all of it is
    /// taken from the file: of a 30-byte header in version 3 the last 12 bytes stay unread, and the
    /// body still starts at the right place.
    /// </summary>
    private static ClientByteBuffer ReadHeader(IClientBuffer file, int version)
    {
        if (version == FileVersion1)
            return Take(file, HeaderLengthOfVersion1);
        var length = deserializeShort(file);
        deserializeInt(file);
        return Take(file, Limit(length, HeaderLengthMax, "header"));
    }

    /// <summary>
    /// Leaves the header just before the flags, where ReadCurrent goes on.
    /// </summary>
    private static int ReadLogicVersionFromHeader(ClientByteBuffer header)
    {
        // The versions of codec and protocol come first and decide nothing.
        deserializeLong(header);
        return deserializeInt(header);
    }

    private static ReplayFile ReadCurrent(IClientBuffer file, ClientByteBuffer header)
    {
        var (logicVersion, flags, length) = Stage("Error while reading of header",
            () => (ReadLogicVersionFromHeader(header), (AICommandLogFlags)deserializeShort(header), deserializeInt(header)));
        // Refuses a battle with newer rules before its body is decoded.
        if (logicVersion > Battle.VERSION_CURR)
            throw new SCException("Logic version is too new", new ClientEventPairList { { CEParamNameI.LogicVersion, logicVersion } });
        Limit(length, BattleLengthMax, "body");
        var isZipped = flags.HasFlag(AICommandLogFlags.Zipped);
        // The length is that of the unpacked body. Without packing it has to fit what is left in
        // the file exactly; with packing, Inflate holds the data to it.
        if (!isZipped && length != file.DataAvailable)
            throw new SCException("Discrepancy bodyLength and dataAvailable",
                new ClientEventPairList { { CEParamNameI.Length, length }, { CEParamNameI.AvailableLength, file.DataAvailable } });
        var manager = CreateManager(flags.HasFlag(AICommandLogFlags.UseOrdinalContext));
        return new(manager.DeserializeMessage<BattleReplay>(isZipped ? Inflate(file, length) : file, Logger), FileVersion3, flags, logicVersion);
    }

    /// <summary>
    /// Takes all that is left in the file as packed data and unpacks no more than the header
    /// announces.
    /// </summary>
    private static ClientByteBuffer Inflate(IClientBuffer file, int length)
    {
        var packed = Take(file, Limit(file.DataAvailable, BodyZippedLengthMax, "zipped body"));
        using var unpacker = new DeflateStream(new MemoryStream(packed.GetBuffer()), CompressionMode.Decompress);
        var body = new byte[length];
        var count = unpacker.ReadAtLeast(body, length, throwOnEndOfStream: false);
        // One more byte is asked for to see whether the data has ended. With a length of 100, 101
        // bytes fail, while 80 bytes give a buffer of 80 and leave it to the decoding to notice
        // the lack.
        return unpacker.ReadByte() < 0 ? new(body, count) : throw new SCException("Deserialized body is longer than its header says");
    }

    /// <summary>
    /// Gives the next bytes as a buffer of their own and moves the source past them. The length
    /// must not be negative, which Limit sees to for lengths from a file. Comparing it with what is
    /// there comes before the array is made, so a false length costs no memory.
    /// </summary>
    private static ClientByteBuffer Take(IClientBuffer source, int length)
    {
        if (length > source.DataAvailable)
            throw new EndOfStreamException();
        var bytes = new byte[length];
        source.Read(bytes, 0, length);
        return new(bytes, length);
    }

    /// <summary>
    /// The cast turns negative lengths into huge ones, -1 into 4294967295, so one comparison
    /// refuses both kinds. The maximum itself is allowed.
    /// </summary>
    private static int Limit(int length, int max, string what) => (uint)length <= max
        ? length
        : throw new SCException($"Deserialized {what} is too large", new ClientEventPairList { { CEParamNameI.Length, length } });

    /// <summary>A failure names the stage and keeps its cause.</summary>
    private static T Stage<T>(string failure, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception error)
        {
            // Stages nest, and an inner failure is wrapped again. An order in a version 2 file
            // that can't be decoded arrives as the failure of the body, with those of the orders
            // and of the single order as its causes.
            throw new AICommandLoggerException(failure, error);
        }
    }
}
