/*
 * Unpacks one buffer into a battle's lookup tables, all within the constructor. It steps over a
 * two-byte prefix, then ReadChunk reads three byte chunks into MiscData and one integer chunk into
 * MintData. The buffer's position is the state that the reads share, so their order must match the
 * data.
 */
namespace com.stonecrow.vyr.scenes.battle.map.ember;

/// <summary>Reads a battle's lookup tables from their packed form: three chunks of byte tables and one of integer tables, all big-endian.</summary>
public sealed class BattleDataLoader
{
    private const int PrefixLength = 2, ByteChunks = 3, SingleTableMode = 1, LeastHeaderLength = 3;

    private readonly ClientByteBuffer buffer;

    public BattleDataLoader(ClientByteBuffer buffer)
    {
        this.buffer = buffer;
        buffer.Position += PrefixLength;
        List<sbyte[]> bytes = [];
        for (var chunk = 0; chunk < ByteChunks; chunk++)
            bytes.AddRange(ReadChunk(buffer.get));
        // Fewer tables than slots leave null entries at the end; more make CopyTo throw.
        bytes.CopyTo(MiscData);
        ReadChunk(() => ReadNumber(sizeof(int))).CopyTo(MintData);
    }

    public sbyte[][] MiscData { get; } = new sbyte[Battle.misc_data_count][];

    public int[][] MintData { get; } = new int[Battle.mint_data_count][];

    private List<T[]> ReadChunk<T>(Func<T> readEntry)
    {
        var isSingle = buffer.ReadByte() == SingleTableMode;
        var end = ReadEnd(sizeof(int));
        var headerEnd = ReadEnd(sizeof(short));
        var count = buffer.ReadByte();
        // The count byte is already read, hence the - 1: with count at position 10, tables start
        // at 13 or at headerEnd, whichever is later.
        buffer.Position = Math.Max(headerEnd, buffer.Position + LeastHeaderLength - 1);
        // ToList reads the tables now; left lazy, they would be read after SkipTo had moved the
        // position.
        var tables = Enumerable.Range(0, isSingle ? 1 : count).Select(_ => ReadTable(readEntry)).ToList();
        SkipTo(end);
        return tables;
    }

    private T[] ReadTable<T>(Func<T> readEntry)
    {
        buffer.Position++;
        var end = ReadEnd(sizeof(short));
        var entries = Enumerable.Range(0, ReadNumber(sizeof(short))).Select(_ => readEntry()).ToArray();
        SkipTo(end);
        return entries;
    }

    /// <summary>Reads a length, and gives the position at which it is used up.</summary>
    private int ReadEnd(int size) => ReadNumber(size) + buffer.Position;

    /// <summary>
    /// Bytes 1 and 2 give 1 &lt;&lt; 8 | 2 = 258.
    /// </summary>
    private int ReadNumber(int size) => Enumerable.Range(0, size).Aggregate(0, (number, _) => number << 8 | buffer.ReadByte());

    private void SkipTo(int position) => buffer.Position = Math.Max(buffer.Position, position);
}
