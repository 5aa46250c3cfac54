using GeneratedCommon;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Progress;

/// <summary>
/// A player who wins every run, meets all that its floors can hold, and takes whatever the village offers. What is open to it,
/// and what becomes of a reward, is decided by the game's own models.
/// </summary>
internal sealed class Completionist(GameModel game)
{
    /// <summary>So many that a find of one chance in three fails to come less than once in a billion games.</summary>
    private const int Expeditions = 60;

    private readonly MasterGetter _floors = new(game.Masters);
    private readonly HashSet<(int Dungeon, int Character)> _cleared = [];
    private readonly HashSet<int> _explored = [];

    public HashSet<GiftMaster> Gifts { get; } = [];

    public HashSet<ShopMaster> Bought { get; } = [];

    private MasterRepository Masters => game.Masters;

    private (int, int, int, int) Progress => (_cleared.Count, _explored.Count, Gifts.Count, Bought.Count);

    public void PlayUntilNothingIsNew()
    {
        foreach (var gift in game.HomeModel.OneTimeGifts.ToArray())
        {
            Open(gift, game.HomeModel.OpenOneTimeGift);
        }

        Open(Masters.GiftSettingMaster.DailyGiftMaster!, _ => game.HomeModel.OpenDailyGift(game.TimeService.Clock.GetUtcNow()));
        for (var before = (-1, 0, 0, 0); before != Progress;)
        {
            before = Progress;
            game.SaveOnce(() =>
            {
                ClearDungeons();
                Explore();
                Shop();
                foreach (var reward in game.GalleryModel.GetGalleryRewards().ToArray())
                {
                    Open(reward.GiftMaster!, game.GalleryModel.OpenGalleryReward);
                }
            });
        }
    }

    private void ClearDungeons()
    {
        var runs = from dungeon in Masters.Dungeons
                   from hero in Masters.Characters
                   where game.DungeonModel.IsUnlocked(dungeon.Id) && game.DungeonModel.IsDisplayable(dungeon)
                   where game.CharacterModel.IsUnlocked(hero.Id) && dungeon.ApprovedCharacterIds?.Contains(hero.Id) is not false
                   select (dungeon, hero);
        foreach (var (dungeon, hero) in runs)
        {
            var hasHelm = game.ItemModel.GetHeadgearItems(hero.Id).Any(HeadgearPersistentAbility.IsPutMortigolemInitially);
            for (var floor = 1; floor <= dungeon.FloorCount; floor++)
            {
                Search(dungeon, dungeon.FloorId + floor - 1, hasHelm);
                if (game.DungeonModel.GetDungeonReward(hero.Id, dungeon.Id, floor) is { } gift)
                {
                    Open(gift, game.DungeonModel.OpenDungeonReward);
                }
            }

            if (dungeon.TimeAttackInfo is { } target && !game.DungeonModel.IsAchievedTimeAttack)
            {
                Open(target.GiftMaster!, game.DungeonModel.OpenTimeAttackReward);
            }

            if (_cleared.Add((dungeon.Id, hero.Id)))
            {
                game.DungeonModel.AddAdventureResult(DungeonResultType.GameClear, new AdventureResult
                {
                    DungeonMasterId = dungeon.Id,
                    CharacterMasterId = hero.Id,
                    ResultType = DungeonResultType.GameClear,
                    ResultContent = "",
                    Date = DateTimeOffset.UnixEpoch.AddDays(_cleared.Count),
                }.With(Masters));
            }
        }
    }

    private void Search(DungeonMaster dungeon, int floorId, bool hasHelm)
    {
        var setting = _floors.GetFloorSettingMasterOrDefault(floorId);
        var placed = setting.PlaceEnemyMaxCount > 0 ? _floors.CollectFloorEnemyMasters(floorId).Select(row => row.EnemyMaster).ToList() : [];
        if (hasHelm && placed.Count > 0)
        {
            placed.Add(Masters.GetEnemy(Enemy.MortigolemId));
        }

        var drawn = setting.FixedFloorMaster is { } drawing ? new FixedFloorReader(drawing).ReadEnemyDataArray() : null;
        var guardians = setting.PlaceEnemyMaxCount > 0
            ? (Masters.DungeonSettingMaster.GuardianEvents ?? []).Select(guardian => guardian.GuardianEnemyMasterId).OfType<int>().Select(id => Masters.GetEnemy(id))
            : [];
        var enemies = placed.Concat((setting.FloorPrearrangedEnemies ?? []).Select(row => row.EnemyMaster))
            .Concat(guardians)
            .Concat((drawn ?? []).Select(data => Masters.GetEnemy(data.EnemyId)).Where(enemy => enemy!.IsBoss))
            .SelectMany(enemy => new[] { enemy, enemy!.SecondFormEnemyMaster })
            .OfType<EnemyMaster>()
            .ToArray();
        var items = (setting.PlaceItemMaxCount > 0 ? _floors.CollectFloorItemMasters(floorId, false) : []).Select(row => row.ItemId)
            .Concat(enemies.Where(enemy => enemy.IsDropCrystal).Select(enemy => enemy.DropCrystal!.ItemMasterId));
        if (setting.PlaceTrapMaxCount > 0 && _floors.CollectFloorTrapMasters(floorId).Any(row => row.TrapMaster!.Skill!.Id == SkillType.DecayBread))
        {
            items = items.Append(Masters.DungeonSettingMaster.RottenFoodItemMasterId);
        }

        GalleryAchievement?[] found =
        [
            .. enemies.Select(enemy => game.GalleryModel.CreateGalleryAchievementEnemy(
                enemy.Id, 1, enemy.IsDropCrystal ? 1 : 0, dungeon.CanCaptureEnemy is true && enemy is { IsBoss: false, CaptureSuccessRate: > 0 })),
            .. items.Select(id => game.GalleryModel.CreateGalleryAchievementItem(id, isAcquired: true)),
        ];
        game.GalleryModel.AddGalleryAchievements(found.OfType<GalleryAchievement>());
    }

    private void Explore()
    {
        foreach (var expedition in Masters.Expeditions.Where(expedition => game.ExpeditionModel.IsUnlocked(expedition.Id) && _explored.Add(expedition.Id)))
        {
            game.ExpeditionModel.AddExpeditionTicket(Expeditions * expedition.RequiredTicketCount, null);
            for (var i = 0; i < Expeditions; i++)
            {
                game.ExpeditionModel.StartExpedition(expedition.Id, new ExpeditionCharacter { CharacterMasterId = 1 });
                game.ExpeditionModel.FinishExpedition();
            }
        }
    }

    /// <summary>Gold and medals come back every day, so a price is only a matter of time.</summary>
    private void Shop()
    {
        if (game.HomeModel.CanAcquireTrophy())
        {
            game.HomeModel.SetAcquireTrophy();
        }

        foreach (var row in game.ShopModel.SellingItems.Except(Bought).ToArray())
        {
            game.ItemModel.AddGold(100_000);
            game.ItemModel.AddMedal(100);
            var isBought = row switch
            {
                ShopMasterGold gold => game.ShopModel.BuyItem(gold),
                ShopMasterMedal medal => IsOffered(medal) && game.ProductModel.PurchaseWithMedal(medal.ProductMaster!),
                _ => false,
            };
            if (isBought)
            {
                Bought.Add(row);
            }
        }

        bool IsOffered(ShopMasterMedal row) => DungeonDefine.BraveHeadgearProductMasterIds.Contains(row.ProductMasterId)
            ? game.HomeModel.IsAcquiredTrophy.Item is true
            : game.ShopModel.CanEquipShopItem(row);
    }

    private void Open(GiftMaster gift, Action<int> open)
    {
        open(gift.Id);
        Gifts.Add(gift);
    }
}
