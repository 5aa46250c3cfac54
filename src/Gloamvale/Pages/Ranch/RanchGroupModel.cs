namespace Pelvane.Gloamvale.Pages.Ranch;

/// <summary>A visit to the ranch. Choosing other monsters begins another one.</summary>
public sealed class RanchGroupModel(GameModel gameModel, RanchEnemyType ranchEnemyType)
{
    /// <summary>Begins with the favourites, unless there are tamed monsters and none of them is one.</summary>
    public RanchGroupModel(GameModel gameModel)
        : this(gameModel, gameModel.GalleryModel.GetTamedCount() == 0 || gameModel.GalleryModel.FavoriteMonsters.Any() ? RanchEnemyType.Favorite : RanchEnemyType.Beast)
    {
    }

    public GameModel GameModel => gameModel;

    public RanchEnemyType RanchEnemyType => ranchEnemyType;

    public RanchPageModel GetRanch() => new(this);

    public RanchGroupModel CreateRanchGroupModel(RanchEnemyType type) => new(gameModel, type);
}
