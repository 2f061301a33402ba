using System.IO;

namespace com.stonecrow.common.network;

/// <summary>
/// Lets codecs read from a buffer that isn't in memory, such as a file. Takes out of it exactly
/// the bytes that they ask for.
/// </summary>
internal sealed class FetchingBuffer(StoneCrowByteBuffer source) : ClientExpandableByteBuffer(0, int.MaxValue)
{
    private const int LargestPiece = 65536;

    private protected override void Fetch(int count)
    {
        if (OpenBodies > 0)
        {
            base.Fetch(count);
        }
        var at = Position;
        Position = Length;
        // Piece by piece: the length that was read may be a lie.
        for (var missing = count - (Length - at); missing > 0; missing -= LargestPiece)
        {
            Append(Math.Min(missing, LargestPiece));
        }
        Position = at;
    }

    private void Append(int count)
    {
        try
        {
            if (source is IClientBuffer client)
            {
                Write(client, count);
                return;
            }
            for (var i = 0; i < count; i++)
            {
                put(source.get());
            }
        }
        catch (Exception error) when (error is IndexOutOfRangeException or IOException)
        {
            throw new StoneCrowRunTimeException(error.Message, error);
        }
    }
}
