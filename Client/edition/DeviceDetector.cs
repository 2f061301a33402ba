/*
 * Sorts a device into a quality level from its model name, memory size and graphics chip name.
 * EvaluateDeviceQuality looks for a simulator first; otherwise EvaluateAndroid checks the memory,
 * then cuts the chip name into lower-case words. The leading words pick the maker's method, which
 * gets the words after the maker's and looks for a model number or series letter. Nothing is
 * stored, so each call rates afresh.
 */
using static Performance.DeviceQuality;

namespace Performance;

public enum DeviceQuality
{
    LowMemory,
    Low,
    Middle,
    High,
}

/// <summary>Rates the graphics chips of phones by their names. Any other chip is rated low.</summary>
public static class DeviceDetector
{
    private const int LeastMemoryMb = 1500;

    private static readonly char[] Separators = [' ', '\t', '\r', '\n', '+', '-', ':'];
    private static readonly string[] simulators = ["itools", "b85m", "virtual", "emulat", "mumu", "morvent", "tiantian"];

    public static DeviceQuality EvaluateDeviceQuality() => IsSimulator() ? High : EvaluateAndroid(DeviceInfo.MemoryMb, DeviceInfo.GraphicsName);

    /// <summary>
    /// Finds a name anywhere in the model, whatever its case, so "emulat" matches "Emulator". A
    /// match skips the memory check too.
    /// </summary>
    public static bool IsSimulator() => simulators.Any(name => DeviceInfo.Model.Contains(name, StringComparison.OrdinalIgnoreCase));

    internal static DeviceQuality EvaluateAndroid(int memoryMb, string graphicsName) =>
        memoryMb < LeastMemoryMb ? Low : graphicsName.ToLowerInvariant().Split(Separators, StringSplitOptions.RemoveEmptyEntries) switch
        {
            [var maker, ..] when maker.Contains("vivante") => Low,
            ["adreno", .. var rest] => EvaluateAdrenoGPU(rest),
            ["powervr" or "imagination" or "sgx", .. var rest] => EvaluatePowerVRGPU(rest),
            ["arm" or "mali", .. var rest] => EvaluateMaliGPU(rest),
            [_, "mali", ..] => Low,
            ["tegra" or "nvidia", .. var rest] => EvaluateTegraGPU(rest),
            _ => Low,
        };

    /// <summary>
    /// The first word that is a whole number decides: "Adreno (TM) 530" gives 530, thus High. Order
    /// matters, as 512 and above must be caught before the 506 arm. 500 to 505 fall between the
    /// middle ranges and are Low.
    /// </summary>
    private static DeviceQuality EvaluateAdrenoGPU(string[] tokens) => tokens.Select(Number).FirstOrDefault(number => number != null) switch
    {
        >= 512 => High,
        >= 506 or (>= 420 and < 500) => Middle,
        _ => Low,
    };

    private static DeviceQuality EvaluatePowerVRGPU(string[] tokens)
    {
        var isSgx = false;
        for (var i = 0; i < tokens.Length; i++)
        {
            isSgx |= tokens[i] == "sgx";
            // A null rating means the word says nothing, so the search goes on.
            if ((tokens[i] == "rogue" ? High : isSgx ? RateSgx(tokens[i], tokens[(i + 1)..]) : RateSeries(tokens[i])) is { } quality)
                return quality;
        }
        return Low;
    }

    /// <summary>
    /// "544mp2" is cut to 544 and has its cores mark, so it is Middle. "544" followed by "mp2" is
    /// Middle too, but alone it is Low.
    /// </summary>
    private static DeviceQuality? RateSgx(string token, string[] later)
    {
        var cores = token.IndexOf("mp", StringComparison.Ordinal);
        return Number(cores > 0 ? token[..cores] : token) switch
        {
            > 544 => Middle,
            544 => cores > 0 || later.Any(other => other.Contains("mp")) ? Middle : Low,
            > 0 => Low,
            _ => null,
        };
    }

    /// <summary>
    /// Takes "g" with at least four more characters and skips one optional letter: "g6200" gives
    /// 6200, Middle, and "gx6450" gives 6450, High.
    /// </summary>
    private static DeviceQuality? RateSeries(string token) =>
        token is not ['g', var second, _, _, _, ..] ? null : Number(token[(char.IsDigit(second) ? 1 : 2)..]) switch
        {
            >= 6400 => High,
            >= 6100 => Middle,
            > 0 => Low,
            _ => null,
        };

    private static DeviceQuality EvaluateMaliGPU(string[] tokens) => Array.Find(tokens, token => token.Length >= 3) is ['g', ..] ? High : Low;

    private static DeviceQuality EvaluateTegraGPU(string[] tokens)
    {
        foreach (var token in tokens)
        {
            if (token == "k1" || Number(token) > 3)
                return High;
            if (Number(token) == 3)
                return Middle;
        }
        // Reached without a 3, "k1" or anything higher: a smaller number means Low, no number at
        // all Middle.
        return tokens.Any(token => Number(token) != null) ? Low : Middle;
    }

    private static int? Number(string token) => int.TryParse(token, out var number) ? number : null;
}
