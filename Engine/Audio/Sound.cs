using System.Threading.Tasks;

namespace Engine;

/// <summary>One id with its samples, which are made on another thread when it is first heard.</summary>
internal sealed class Sound(string id, SoundRecipe recipe)
{
    Task<SoundWave>? wave;

    public SoundRecipe Recipe => recipe;
    public SoundItem Item { get; } = new(id, recipe.Category, !recipe.IsMusic, recipe.FadeOut);
    public float Length { get; } = recipe.Length;
    public bool Loops { get; } = recipe.IsMusic || recipe.Loop > 0;
    public Task<SoundWave> Wave => wave ??= Task.Run(Make);

    SoundWave Make()
    {
        try
        {
            return recipe.IsMusic ? MusicMaker.Make(recipe, id) : SoundMaker.Make(recipe, id);
        }
        catch (Exception error)
        {
            EngineLog.Exception(error);
            throw;
        }
    }
}
