using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the model of the records menu.</summary>
public static class MemoriesDialogModels
{
    extension(DialogModelFactory factory)
    {
        public MemoriesDialogModel CreateMemories() => new(factory.Game.Masters, factory.Game.GalleryModel);
    }
}
