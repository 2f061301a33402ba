/*
 * Reads the words of the gallery command into typed options, whose defaults stand at the
 * properties. The constructor hands each option with its value to Read, which stores and checks
 * it; the first failure sets Mistake and ends the reading. A refused value may already be stored,
 * so Mistake has to be checked before the rest is used, as Gallery.Run does.
 */
using System.Globalization;

namespace Engine;

/// <summary>The words of the command.</summary>
internal sealed class GalleryOptions
{
    public GalleryOptions(string[] arguments)
    {
        for (int i = 0; i < arguments.Length && Mistake == null; i++)
        {
            // Of several names the last one counts. An option takes the next word as its value,
            // even one that starts with dashes; without a next word it is a mistake.
            if (!arguments[i].StartsWith("--"))
                Name = arguments[i];
            else if (i + 1 == arguments.Length || !Read(arguments[i], arguments[++i]))
                Mistake = "Expected: gallery [NAME] [--shot FILE] [--size 1280x720] [--time 1.5] [--side 2] [--fill 6] [--far 30] [--clip move]";
        }
    }

    public string? Name { get; private set; }
    public string? ShotFile { get; private set; }
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public float Time { get; private set; } = 0.5f;
    /// <summary>
    /// Null leaves each model its own side, while 0 is a choice: nobody.
    /// </summary>
    public int? Side { get; private set; }

    /// <summary>Lists of the interface get that many rows, and its hidden parts are shown.</summary>
    public int Rows { get; private set; }

    /// <summary>Of the camera from the model; 0 fills the picture.</summary>
    public float Distance { get; private set; }

    /// <summary>Played in place of the model's usual one.</summary>
    public string? Clip { get; private set; }
    public string? Mistake { get; }

    bool Read(string option, string value)
    {
        switch (option)
        {
            case "--shot":
                ShotFile = value;
                return true;
            case "--size":
                // Exactly two numbers must come out, each within the range; fractions are cut off.
                if (TextValue.ReadNumbers(value) is not [>= 16 and <= 8192, >= 16 and <= 8192] size)
                    return false;
                (Width, Height) = ((int)size[0], (int)size[1]);
                return true;
            case "--time":
                // Text that is no number becomes -1, which the range check refuses. The options
                // below do the same.
                Time = float.TryParse(value, CultureInfo.InvariantCulture, out float time) ? time : -1;
                return Time is >= 0 and <= 600;
            case "--side":
                Side = int.TryParse(value, out int side) ? side : -1;
                return Side is >= 0 and <= 3;
            case "--far":
                Distance = float.TryParse(value, CultureInfo.InvariantCulture, out float distance) ? distance : -1;
                // 0 is refused, as it stands for a distance that was not given.
                return Distance is > 0 and <= 200;
            case "--clip":
                Clip = value;
                return true;
            case "--fill":
                Rows = int.TryParse(value, out int rows) ? rows : -1;
                return Rows is >= 0 and <= 1000;
            default:
                return false;
        }
    }
}
