/*
 * Parses all ramps once in the constructor and keeps them by name, so Find is only a lookup. A
 * value that can't be read is logged and left out; the others still load.
 */
using System.IO;

namespace Engine;

/// <summary>The ramps of <c>content/art/ramps.txt</c>: a name and colours like <c>fff0c0;0.3:e08030;1:40302000</c>, each with its time from 0 to 1.</summary>
internal sealed class RampBook
{
    readonly Dictionary<string, ColorRamp> ramps = [];

    public RampBook(string contentFolder)
    {
        foreach ((string name, string value, string place) in NamedValues.Read(Path.Combine(contentFolder, "art", "ramps.txt")))
        {
            if (Read(value) is { } ramp)
                ramps[name] = ramp;
            else
                EngineLog.Write(LogKind.Error, $"{place}: expected colours with ascending times for '{name}', like fff0c0;0.3:e08030;1:40302000.");
        }
    }

    public IEnumerable<string> Names => ramps.Keys;

    public ColorRamp? Find(string name) => ramps.GetValueOrDefault(name);

    static ColorRamp? Read(string text)
    {
        string[] parts = text.Split(';');
        var stops = new (float Time, Color Color)[parts.Length];
        for (int i = 0; i < parts.Length; i++)
        {
            int colon = parts[i].IndexOf(':');
            float time = 0;
            // Without a colon IndexOf gives -1: the time stays 0 and the colour starts at index 0.
            // In 0.3:e08030 it starts at index 4.
            if ((colon >= 0 && !TextValue.TryNumber(parts[i].AsSpan(0, colon), out time)) || TextValue.ReadColor(parts[i][(colon + 1)..]) is not { } color)
                return null;
            // Equal times fail too, so after a first stop at 0 a part without a time is refused.
            if (i > 0 && time <= stops[i - 1].Time)
                return null;
            stops[i] = (time, color);
        }
        return new(stops);
    }
}
