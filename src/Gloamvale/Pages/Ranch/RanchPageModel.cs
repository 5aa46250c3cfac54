namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The monsters that the ranch shows.</summary>
public sealed class RanchPageModel(RanchGroupModel groupModel)
{
    public RanchGroupModel GroupModel => groupModel;

    public HomeModel HomeModel => groupModel.GameModel.HomeModel;

    public MasterRepository Masters => groupModel.GameModel.Masters;

    public GalleryModel GalleryModel => groupModel.GameModel.GalleryModel;

    public RanchEnemyType RanchEnemyType => groupModel.RanchEnemyType;

    public IEnumerable<GalleryMasterEnemy> GetTameEnemies() => RanchEnemyType switch
    {
        RanchEnemyType.Beast => GetTameEnemies(EnemyType.Beast),
        RanchEnemyType.DemiHuman => GetTameEnemies(EnemyType.DemiHuman),
        RanchEnemyType.Inorganic => GetTameEnemies(EnemyType.Inorganic),
        RanchEnemyType.Slime => GetTameEnemies(EnemyType.Slime),
        RanchEnemyType.Other => GetTameEnemies(EnemyType.Dragon, EnemyType.Plant, EnemyType.Devil),
        _ => GalleryModel.GetAllTamedEnemies().IntersectBy(GetFavorites(), static enemy => enemy.GalleryMasterId)
            .Select(static enemy => enemy.GalleryMaster).OfType<GalleryMasterEnemy>(),
    };

    /// <summary>The gallery ids of the favourites.</summary>
    public List<int> GetFavorites() => [.. GalleryModel.FavoriteMonsters];

    public void SetFavorites(IEnumerable<int> galleryMasterIds) => GalleryModel.UpdateFavoriteMonsters(galleryMasterIds);

    /// <summary>The monsters' pages, in the order of the collection.</summary>
    public EnemyGallerySelectionContentModel[] CreateContentModels(IEnumerable<GalleryMasterEnemy> entries) =>
    [
        .. from entry in entries
           orderby entry.Order
           select new EnemyGallerySelectionContentModel(entry, GallerySelectionDialogModel.GetTotalEnemyAchievement(GalleryModel, null, entry)),
    ];

    public int? NextRancherDramaId() => HomeModel.NextRancherDramaId();

    private IEnumerable<GalleryMasterEnemy> GetTameEnemies(params EnemyType[] types) => types.SelectMany(GalleryModel.GetTameEnemies);
}
