using Pelvane.Gloamvale.Pages.Ranch;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows that the ranch opens.</summary>
public static class RanchDialogModels
{
    extension(DialogModelFactory factory)
    {
        public FavoriteMonstersDialogModel CreateFavoriteMonsters() => new(factory.Game.GalleryModel, factory.Game.Masters);
    }
}
