using System.Collections.Concurrent;
using System.Globalization;
using System.IO;
using System.Text.RegularExpressions;

namespace Engine;

internal enum ShaderValueKind { Number, Vector, Texture }

internal readonly record struct ShaderValue(string Name, ShaderValueKind Kind, Vector4 Start);

/// <summary>What a pass does beside its shader; written in the shader's text as <c>#pragma pass</c> with these words.</summary>
[Flags]
internal enum ShaderPass
{
    Solid = 0,

    /// <summary>Over what lies behind, by premultiplied colours.</summary>
    Blend = 1,
    KeepDepth = 2,
    IgnoreDepth = 4,
    DepthOnly = 8,
    BothSides = 16,

    /// <summary>Counts as a little farther than it is, so that surfaces don't lie in their own shadow.</summary>
    PushBack = 32,
}

/// <summary>The text of a shader with what can be read from it: values, their starting values, and passes.</summary>
internal sealed partial class ShaderSource
{
    static readonly ConcurrentDictionary<string, ShaderSource?> known = [];

    public ShaderSource(string name, string text)
    {
        Name = name;
        Text = text;
        if (OrderLine().Match(text) is { Success: true } order)
            Order = int.Parse(order.Groups[1].Value, CultureInfo.InvariantCulture);
        Passes = [.. PassLine().Matches(text).Select(match => ReadPass(match.Groups[1].Value))];
        if (Passes.Length == 0)
            Passes = [ShaderPass.Solid];
        UsesNormals = text.Contains("vertexNormal");
        ViewVariants = (UsesNormals ? ShaderVariant.Lamps : 0) | (text.Contains("depthMap") ? ShaderVariant.DepthMap : 0);
        Values = [.. ValueLine().Matches(text).Select(ReadValue)];
    }

    public string Name { get; }
    public string Text { get; }
    public ShaderPass[] Passes { get; }

    /// <summary>Added to the draw order of materials; written as <c>#pragma order</c>.</summary>
    public int Order { get; }
    public ShaderValue[] Values { get; }

    /// <summary>Meshes without normals get those of their triangles.</summary>
    public bool UsesNormals { get; }

    /// <summary>Those that depend on the view and matter to it.</summary>
    public ShaderVariant ViewVariants { get; }

    /// <summary>Drawn after all solid things.</summary>
    public bool IsSeeThrough => (Passes[^1] & ShaderPass.Blend) != 0;

    /// <summary>Its first pass settles the depth, so that copies need no sorting among themselves.</summary>
    public bool SortsItself => !IsSeeThrough || (Passes[0] & ShaderPass.DepthOnly) != 0;

    public static string[] Names =>
        [.. typeof(ShaderSource).Assembly.GetManifestResourceNames().Where(file => file.EndsWith(".glsl"))
            .Select(file => Path.GetFileNameWithoutExtension(file))];

    /// <summary>On any thread.</summary>
    public static ShaderSource? Find(string name) => known.GetOrAdd(name, static name => ReadText(name) is { } text ? new(name, text) : null);

    /// <summary>A line <c>#include NAME</c> stands for the text of another shader.</summary>
    public static string? ReadText(string name)
    {
        using Stream? stream = typeof(ShaderSource).Assembly.GetManifestResourceStream($"{name}.glsl");
        if (stream == null)
            return null;
        using var reader = new StreamReader(stream);
        return IncludeLine().Replace(reader.ReadToEnd(), match => ReadText(match.Groups[1].Value)!);
    }

    [GeneratedRegex(@"^#pragma pass(.*)$", RegexOptions.Multiline)]
    private static partial Regex PassLine();

    [GeneratedRegex(@"^#pragma order (-?\d+)", RegexOptions.Multiline)]
    private static partial Regex OrderLine();

    [GeneratedRegex(@"^#include (\w+)", RegexOptions.Multiline)]
    private static partial Regex IncludeLine();

    [GeneratedRegex(@"^uniform (\w+) (\w+)(?: = ([^;]+))?;", RegexOptions.Multiline)]
    private static partial Regex ValueLine();

    [GeneratedRegex(@"-?\d*\.?\d+")]
    private static partial Regex Number();

    static ShaderPass ReadPass(string words)
    {
        ShaderPass pass = ShaderPass.Solid;
        foreach (string word in words.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            pass |= Enum.Parse<ShaderPass>(word);
        return pass;
    }

    static ShaderValue ReadValue(Match match)
    {
        ShaderValueKind kind = match.Groups[1].Value switch
        {
            "float" => ShaderValueKind.Number,
            "vec4" => ShaderValueKind.Vector,
            "sampler2D" => ShaderValueKind.Texture,
            string other => throw new NotSupportedException($"Shader value {match.Groups[2].Value} has type {other}; use float, vec4 or sampler2D."),
        };
        Vector4 start = default;
        string text = match.Groups[3].Value.Replace("vec4", "");
        int place = 0;
        foreach (Match number in Number().Matches(text))
            start[place++] = float.Parse(number.ValueSpan, CultureInfo.InvariantCulture);
        return new(match.Groups[2].Value, kind, start);
    }
}
