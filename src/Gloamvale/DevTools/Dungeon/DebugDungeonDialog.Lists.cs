using InGame;

namespace Pelvane.Gloamvale.Development;

/// <content>The lists of things, traps and monsters.</content>
public sealed partial class DebugDungeonDialog
{
    private static readonly (string Name, ItemCategoryType Category)[] Categories =
    [
        ("武器", ItemCategoryType.Weapon), ("盾", ItemCategoryType.Shield), ("矢", ItemCategoryType.Arrow), ("パン", ItemCategoryType.Food),
        ("ポーション", ItemCategoryType.Potion), ("巻物", ItemCategoryType.Magic), ("杖", ItemCategoryType.Wand), ("ゴールド", ItemCategoryType.Gold),
        ("アクセ", ItemCategoryType.Accessory), ("クリスタル", ItemCategoryType.Crystal), ("肉", ItemCategoryType.Feed),
    ];

    private void SetBaggageItemList(DebugItemType type, bool resetScrollPosition)
    {
        StartList(resetScrollPosition);
        foreach (var item in _sys.Player.Items)
        {
            var name = item.DisplayNameWithColor;
            switch (type)
            {
                case DebugItemType.BonusAbility:
                    var ability = item.BonusAbility?.Ability is { } bonus ? "\n" + bonus.Debug_GetAbilityText(isDetail: true).ToRichText(ColorConstants.BonusAbilityColor) : "";
                    AddList(name + ability, () => ItemClickCallback(item, resetScrollPosition: true));
                    break;
                case DebugItemType.ToUnidentified:
                    AddList((item.IsUnidentified ? "[未鑑定] " : "") + name, () => Change(item, ToggleUnidentified));
                    break;
                case DebugItemType.ToCursed:
                    AddList((item.IsCursed ? "[呪] " : "") + name, () => Change(item, ToggleCursed));
                    break;
            }
        }

        void Change(DungeonItem item, Action<DungeonItem> toggle)
        {
            toggle(item);
            SetBaggageItemList(type, resetScrollPosition: false);
        }
    }

    private static void ToggleUnidentified(DungeonItem item)
    {
        if (item.IsUnidentified)
        {
            item.IdentifyDirectly();
        }
        else
        {
            DungeonItemFactory.Debug_SetUnidentified(item);
        }
    }

    private static void ToggleCursed(DungeonItem item)
    {
        if (item.IsCursed)
        {
            item.RemoveCurse();
        }
        else
        {
            item.SetCurse();
        }
    }

    /// <summary>All bonus abilities that the item could have.</summary>
    private void ItemClickCallback(DungeonItem item, bool resetScrollPosition)
    {
        StartList(resetScrollPosition, back: () => SetBaggageItemList(DebugItemType.BonusAbility, resetScrollPosition: false));
        var current = item.BonusAbility?.Ability ?? new Ability(AbilityType.None, 0);
        foreach (var type in Enum.GetValues<AbilityType>())
        {
            var (title, ability) = type == current.Id
                ? ($"[{current.Debug_GetAbilityText(isDetail: true)}]", current)
                : (new Ability(type, 0).Debug_GetAbilityText(isDetail: false), new Ability(type, 0));
            AddList(title, () => FireAndForget(SetAbility(item, ability)));
        }
    }

    private async Task SetAbility(DungeonItem item, Ability ability)
    {
        if (ability.Id == AbilityType.None)
        {
            item.Debug_AddBonusAbility(null);
        }
        else
        {
            item.Debug_AddBonusAbility(ability);
            await new DungeonTuning(_sys).EditAbility(ability);
        }

        ItemClickCallback(item, resetScrollPosition: false);
    }

    private void SetPlaceItemList(bool toBaggage, bool resetScrollPosition)
    {
        StartList(resetScrollPosition);
        foreach (var (name, category) in Categories)
        {
            AddList($"<{name}>", () => PlaceItemClickCallback(category, toBaggage, resetScrollPosition: true));
        }

        if (_sys.Masters.Items.FirstOrDefault() is not { } disguise)
        {
            return;
        }

        foreach (var enemy in _sys.Masters.Enemys.Where(static enemy => enemy.Skill?.Id == SkillType.Mimic))
        {
            AddMenu(enemy.Name, () =>
            {
                var item = DungeonItemFactory.Create(disguise, null, _sys.Random, _sys.DungeonItemIdentificationFlags);
                item.SetMimic(enemy.Id);
                PlaceItem(item, enemy.Name);
            });
        }
    }

    private void PlaceItemClickCallback(ItemCategoryType category, bool toBaggage, bool resetScrollPosition)
    {
        StartList(resetScrollPosition, back: () => SetPlaceItemList(toBaggage, resetScrollPosition: false));
        foreach (var master in _sys.Masters.Items.Where(master => master.Type == category))
        {
            var count = toBaggage ? Count(master) : 0;
            AddList(count > 0 ? $"{master.Name} ({count})" : master.Name, () =>
            {
                var item = CreateItem(master);
                if (!toBaggage)
                {
                    PlaceItem(item, master.Name);
                    return;
                }

                _sys.Message($"{master.Name}をバッグに追加{Outcome(_sys.AddPlayerItem(item))}");
                _sys.SaveSnapshot();
                PlaceItemClickCallback(category, toBaggage, resetScrollPosition: false);
            });
        }
    }

    private int Count(ItemMaster master) => master.Type switch
    {
        ItemCategoryType.Arrow => _sys.Player.Items.FirstOrDefault(item => item.MasterId == master.Id)?.Value ?? 0,
        ItemCategoryType.Gold => _sys.Player.Gold.Value,
        ItemCategoryType.Crystal => _sys.Player.Crystals.Count(item => item.MasterId == master.Id),
        _ => _sys.Player.Items.Count(item => item.MasterId == master.Id),
    };

    /// <summary>A crystal shows the monster that leaves it.</summary>
    private DungeonItem CreateItem(ItemMaster master) =>
        master.Type == ItemCategoryType.Crystal && _sys.MasterGetter.FindEnemyMaster(enemy => enemy.DropCrystal?.ItemMasterId == master.Id) is { } owner
            ? DungeonItemFactory.CreateWithValue(master, owner.ImageId, null, _sys.DungeonItemIdentificationFlags)
            : DungeonItemFactory.Create(master, null, _sys.Random, _sys.DungeonItemIdentificationFlags);

    private void PlaceItem(DungeonItem item, string name)
    {
        _sys.Message($"{name}を配置{Outcome(_sys.DropDiscovered(item, _sys.Player.Loc))}");
        _sys.SaveSnapshot();
    }

    private static string Outcome(bool isDone) => isDone ? "しました" : "できませんでした";

    private void SetTrapList()
    {
        _debugListView.Clear(resetScrollPosition: true);
        foreach (var master in _sys.Masters.Traps)
        {
            AddMenu(master.Name, () =>
            {
                var loc = _sys.Player.Loc;
                if (_sys.FindFieldTrap(loc) is not null || _sys.FindFieldItem(loc) is not null)
                {
                    _sys.Message("この場所にはワナを配置できません");
                    return;
                }

                _sys.AddFieldTrap(FieldTrapFactory.Create(master, loc));
                _sys.Message($"{master.Name}を配置しました");
            });
        }
    }

    private void SetMonsterList()
    {
        _debugListView.Clear(resetScrollPosition: true);
        foreach (var master in _sys.Masters.Enemys.Where(static master => !master.IsBoss && !master.IsQuad))
        {
            AddMenu(master.Name, () =>
            {
                Loc[] free = [.. _sys.Player.Loc.Neighbors().Where(loc => _sys.CanPlaceCharacter(loc, disallowWaterCell: true)).Take(1)];
                _sys.Message(free is [] ? "モンスターを配置できませんでした" : $"{master.Name}を配置しました");
                Array.ForEach(free, loc => _sys.PlaceEnemy(master.Id, loc, Dir.S, isActImmediately: true));
            });
        }
    }

    private void SetEnemyList(bool resetScrollPosition)
    {
        StartList(resetScrollPosition);
        foreach (var enemy in _sys.Masters.Gallerys.OfType<GalleryMasterEnemy>().Select(entry => _sys.MasterGetter.FindEnemyMaster(entry.EnemyMasterId)!))
        {
            if (!enemy.IsBoss)
            {
                AddList((_sys.IsTamedEnemy(enemy.Id) ? "[済] " : "") + enemy.Name, () => SetCaptured(enemy));
            }
        }
    }

    private void SetCaptured(EnemyMaster enemy)
    {
        _sys.IncreaseEnemyKilledCount(enemy.Id);
        _sys.TrySetTamed(enemy.Id);
        SetEnemyList(resetScrollPosition: false);
    }
}
