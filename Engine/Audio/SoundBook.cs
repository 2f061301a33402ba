/*
 * Reads the recipes once, in the order of the text, and keeps one Sound per id, so that later
 * requests share its samples.
 */
using System.IO;

namespace Engine;

/// <summary>All sounds by id, made from the recipes in <c>content/sounds.txt</c>. The first recipe that matches an id is taken.</summary>
internal sealed class SoundBook
{
    readonly List<SoundRecipe> recipes = [];
    readonly Dictionary<string, Sound?> sounds = [];

    public SoundBook(string contentFolder)
    {
        string file = Path.Combine(contentFolder, "sounds.txt");
        if (!File.Exists(file))
            return;
        try
        {
            foreach (TemplateLine category in TemplateReader.Read("sounds.txt", File.ReadAllText(file)))
                Read(category);
        }
        catch (TemplateException error)
        {
            // Recipes added before the error stay in use.
            EngineLog.Exception(error);
        }
    }

    public IReadOnlyList<SoundRecipe> Recipes => recipes;

    public Sound? Find(string id)
    {
        // An id that no recipe matches is stored as null, so the patterns are searched only once
        // for it too.
        if (!sounds.TryGetValue(id, out Sound? sound))
            sounds[id] = sound = Make(id);
        return sound;
    }

    Sound? Make(string id) =>
        recipes.Find(recipe => Array.Exists(recipe.Patterns, pattern => SoundRecipe.Matches(pattern, id))) is { } recipe ? new(id, recipe) : null;

    void Read(TemplateLine category)
    {
        var attributes = new Attributes(category);
        foreach (TemplateLine line in category.Children)
            recipes.Add(SoundRecipe.Read(category.Head, attributes, line));
        // Each line takes its world, fade and level from these attributes, so they are finished
        // last.
        attributes.Finish(category.Head);
    }
}
