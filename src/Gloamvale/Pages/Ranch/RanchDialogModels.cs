using Pelvane.Gloamvale.Pages.Ranch;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows that the ranch opens.</summary>
public static class RanchDialogModels
{
    extension(DialogModelFactory factory)
    {
        /// <param name="index">The page that is open at first.</param>
        /// <param name="contentModels">The monsters through which the player can leaf.</param>
        public EnemyGalleryDetailDialogModel CreateEnemyGalleryDetail(int index, IReadOnlyList<EnemyGallerySelectionContentModel> contentModels) =>
            new(index, contentModels);

        public FavoriteMonstersDialogModel CreateFavoriteMonsters() => new(factory.Game.GalleryModel, factory.Game.Masters);
    }
}
