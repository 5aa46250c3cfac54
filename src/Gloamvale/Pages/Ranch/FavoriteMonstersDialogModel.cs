using GeneratedCommon.Data;
using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The favourites while the player chooses them. Nothing is stored before he has decided.</summary>
public sealed class FavoriteMonstersDialogModel : BindableBase
{
    private readonly GalleryModel _galleryModel;

    public FavoriteMonstersDialogModel(GalleryModel galleryModel, MasterRepository masters)
    {
        _galleryModel = galleryModel;
        FavoriteMaxCount = masters.GallerySettingMaster.FavoriteMaxCount;
        ContentModels =
        [
            .. from entry in galleryModel.GetAllTamedEnemies().Select(static enemy => enemy.GalleryMaster).OfType<GalleryMasterEnemy>()
               select new FavoriteMonstersContentModel(entry) { IsFavorite = GetFavorites().Contains(entry.Id) },
        ];
    }

    public FavoriteMonstersContentModel[] ContentModels { get; }

    public int FavoriteMaxCount { get; }

    /// <summary>Whether the player has changed any mark.</summary>
    public bool IsChanged { get; private set; }

    public int CurrentFavoriteCount => ContentModels.Count(static cell => cell.IsFavorite);

    public Fraction<int> FavoriteCount => new(CurrentFavoriteCount, FavoriteMaxCount);

    /// <summary>Whether another monster may be marked.</summary>
    public bool CanRegistered() => CurrentFavoriteCount < FavoriteMaxCount;

    /// <summary>The gallery ids of the favourites that are stored.</summary>
    public IEnumerable<int> GetFavorites() => _galleryModel.FavoriteMonsters;

    /// <summary>Follows a change of the marks.</summary>
    public void UpdateFavoriteCount()
    {
        IsChanged = true;
        OnPropertyChanged(nameof(FavoriteCount));
    }

    /// <summary>Takes all marks away.</summary>
    public void Deregistration()
    {
        foreach (var cell in ContentModels)
        {
            cell.IsFavorite = false;
        }

        UpdateFavoriteCount();
    }

    public void SaveFavoriteMonsters() =>
        _galleryModel.UpdateFavoriteMonsters(ContentModels.Where(static cell => cell.IsFavorite).Select(static cell => cell.GalleryMasterEnemy.Id));
}
