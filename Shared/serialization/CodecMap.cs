namespace com.stonecrow.serialization;

/// <summary>
/// The codecs of a context by their keys. Those of the registry are made when they are first
/// asked for, so that a context costs little and touches no type that isn't used.
/// </summary>
public sealed class CodecMap<TKey, TCodec>
    where TCodec : class
{
    private static readonly Dictionary<TKey, int> NoKeys = [];

    private Dictionary<TKey, int> slots = NoKeys;
    private Func<int, TCodec> make;
    private TCodec[] made = [];
    private Dictionary<TKey, TCodec> others;

    /// <summary>The codec under the key, or null. Storing replaces the one that was there.</summary>
    public TCodec this[TKey key]
    {
        get
        {
            if (slots.TryGetValue(key, out var slot))
            {
                return At(slot);
            }
            return others != null && others.TryGetValue(key, out var codec) ? codec : null;
        }
        set
        {
            if (slots.TryGetValue(key, out var slot))
            {
                made[slot] = value;
                return;
            }
            others ??= [];
            others[key] = value;
        }
    }

    public int Count => slots.Count + (others?.Count ?? 0);

    /// <summary>
    /// Puts a new codec under every key of the registry. The keys lead to places, of which there
    /// are as many as given.
    /// </summary>
    internal void Fill(Dictionary<TKey, int> keys, int places, Func<int, TCodec> maker)
    {
        foreach (var key in others?.Keys.Where(keys.ContainsKey).ToArray() ?? [])
        {
            others.Remove(key);
        }
        slots = keys;
        make = maker;
        made = new TCodec[places];
    }

    /// <summary>A map with the same keys whose codecs stand around those of this one.</summary>
    internal CodecMap<TKey, TCodec> Wrap(Func<TCodec, TCodec> wrap)
    {
        var wrapped = new CodecMap<TKey, TCodec>();
        wrapped.Fill(slots, made.Length, slot => wrap(At(slot)));
        foreach (var (key, codec) in others ?? [])
        {
            wrapped[key] = wrap(codec);
        }
        return wrapped;
    }

    /// <summary>The codec in a place of the registry; null when the context was never filled.</summary>
    internal TCodec At(int slot)
    {
        var codecs = made;
        return (uint)slot < (uint)codecs.Length ? codecs[slot] ??= make(slot) : null;
    }
}
