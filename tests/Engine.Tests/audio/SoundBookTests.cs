/*
 * Checks the sound recipes in two ways. One test computes the wave of each recipe in the game's
 * content that is not music and measures its samples. The other writes a faulty sounds.txt into a
 * folder of its own and expects one error that names the line, counted from 1.
 */
namespace Engine.Tests;

public sealed class SoundBookTests
{
    /// <summary>Wrong numbers in a recipe show here: too loud, silent, cut off at the end, or a loop with a seam.</summary>
    [Fact]
    public async System.Threading.Tasks.Task Every_sound_of_the_game_is_clean()
    {
        using var host = EngineHost.Headless();
        var book = new SoundBook(Folders.Content);
        Assert.Empty(host.ErrorLines);
        Assert.Equal(4, book.Recipes.Count(recipe => recipe.IsMusic));
        foreach (SoundRecipe recipe in book.Recipes.Where(recipe => !recipe.IsMusic))
        {
            // A pattern such as "engine*" becomes the playable id "engine".
            string id = recipe.Patterns[0].Replace("*", "");
            float[] samples = (await new Sound(id, recipe).Wave).Left;
            // The seam is the step between the last two samples. A loop may step by up to half its
            // peak, while a sound that ends must have come to rest.
            float peak = samples.Max(MathF.Abs), seam = MathF.Abs(samples[^1] - samples[^2]);
            Assert.True(peak < 0.99f && (peak > 0.02f || recipe.Level < -50), $"{id} peaks at {peak}");
            Assert.True(seam < (recipe.Loop > 0 ? peak * 0.5f : 0.002f), $"{id} has a seam of {seam}");
        }
    }

    [Theory]
    [InlineData("Cat\n  sound a\n    sinus", "sounds.txt:3: expected sine")]
    [InlineData("Cat\n  sound a pitch=3\n    sine", "sounds.txt:2: 'sound' has no attribute 'pitch'")]
    [InlineData("Cat\n  music a chords=H\n    sine", "sounds.txt:2: expected a chord like Am")]
    public void A_mistake_is_told_with_its_line(string text, string expected)
    {
        string folder = System.IO.Directory.CreateTempSubdirectory().FullName;
        System.IO.File.WriteAllText(System.IO.Path.Combine(folder, "sounds.txt"), text);
        // The block ends the host before its folder is deleted.
        using (var host = new EngineHost(new HeadlessPlatform(640, 480), folder))
        {
            Assert.True(Audio.Find("a") == null);
            Assert.Contains(expected, Assert.Single(host.ErrorLines));
        }
        System.IO.Directory.Delete(folder, true);
    }
}
