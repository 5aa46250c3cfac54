/*
 * Answers what the ranch page asks about a visit: which monsters to let out, which one pictures a
 * tab, and which gallery pages to show. It keeps no state of its own and reads through the group
 * model to the game's models. GetEnemyTypes links the choices: an empty result means that a type
 * is no kind of monster but the favourites.
 */
namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>The monsters that the ranch shows.</summary>
public sealed class RanchPageModel(RanchGroupModel groupModel)
{
    public RanchGroupModel GroupModel => groupModel;

    public HomeModel HomeModel => groupModel.GameModel.HomeModel;

    public MasterRepository Masters => groupModel.GameModel.Masters;

    public GalleryModel GalleryModel => groupModel.GameModel.GalleryModel;

    public RanchEnemyType RanchEnemyType => groupModel.RanchEnemyType;

    /// <summary>
    /// A kind with several types lists them one after another. The favourites follow the order of
    /// the tamed monsters, not that of the marks, and a stored id without a tamed monster drops
    /// out: with 3 and 7 stored and only 7 tamed, 7 remains.
    /// </summary>
    public IEnumerable<GalleryMasterEnemy> GetTameEnemies() => GetEnemyTypes(RanchEnemyType) is [_, ..] types
        ? types.SelectMany(GalleryModel.GetTameEnemies)
        : GalleryModel.GetAllTamedEnemies().IntersectBy(GetFavorites(), static enemy => enemy.GalleryMasterId)
            .Select(static enemy => enemy.GalleryMaster).OfType<GalleryMasterEnemy>();

    /// <summary>A monster that stands for a kind; null for the favourites.</summary>
    public EnemyMaster? GetExample(RanchEnemyType type) => Masters.Enemys.FirstOrDefault(enemy => !enemy.IsBoss && GetEnemyTypes(type).Contains(enemy.Type));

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

    /// <summary>
    /// Null means there is nothing to tell, and the page then plays no drama.
    /// </summary>
    public int? NextRancherDramaId() => HomeModel.NextRancherDramaId();

    /// <summary>
    /// Favorite falls to the empty default. A new kind must get its own arm, or it would show the
    /// favourites.
    /// </summary>
    private static EnemyType[] GetEnemyTypes(RanchEnemyType type) => type switch
    {
        RanchEnemyType.Beast => [EnemyType.Beast],
        RanchEnemyType.DemiHuman => [EnemyType.DemiHuman],
        RanchEnemyType.Inorganic => [EnemyType.Inorganic],
        RanchEnemyType.Slime => [EnemyType.Slime],
        RanchEnemyType.Other => [EnemyType.Dragon, EnemyType.Plant, EnemyType.Devil],
        _ => [],
    };
}
