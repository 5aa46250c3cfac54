namespace Pelvane.Gloamvale.UI;

/// <summary>Places where sprites of the dungeon live for a window, out of the player's sight.</summary>
internal static class CharacterStage
{
    private const int PictureSize = 512;

    /// <param name="image">Shows the stage.</param>
    /// <param name="size">Half the height of the stage, in pixels of the sprites.</param>
    public static QuarnObject Create(RawImage image, float size)
    {
        var target = new RenderTarget("Character", PictureSize, PictureSize);
        image.Texture = target;
        var stage = new QuarnObject("Character stage");
        stage.AddComponent(new Camera { Target = target, OrthographicSize = size });
        return stage;
    }
}
