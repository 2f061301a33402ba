namespace com.stonecrow;

/// <summary>
/// A byte buffer as codecs see it. Sequential <see cref="get()"/> and <see cref="put(sbyte)"/> and
/// <see cref="Position"/> always work; a buffer may refuse the rest.
/// </summary>
public interface StoneCrowByteBuffer
{
    int Position { get; set; }

    /// <summary>The end of the readable range.</summary>
    int Limit { get; set; }

    void clear();

    /// <summary>Turns a written buffer into a readable one.</summary>
    void flip();

    sbyte get(int position);

    sbyte get();

    StoneCrowByteBuffer put(sbyte value, int position);

    StoneCrowByteBuffer put(sbyte value);

    StoneCrowByteBuffer put(StoneCrowByteBuffer source);

    /// <summary>Remembers the position for <see cref="reset"/>.</summary>
    StoneCrowByteBuffer mark();

    StoneCrowByteBuffer reset();

    int size();

    /// <summary>A second view of the same bytes.</summary>
    StoneCrowByteBuffer duplicate();

    /// <summary>A readable dump of the bytes before the position.</summary>
    string toStringBeforePosition();
}
